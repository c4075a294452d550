import { type CountryCode, type PhoneNumber, parseDigits, parsePhoneNumberFromString } from 'libphonenumber-js/min'

import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

/** Without "+" the number counts as North American. */
export const withoutSeparators = (phone: string) => removePhoneFormatingAndAddCountryCode(phone).replace(/[\s()-]/g, '')

const readAs = (text: string, country: CountryCode) => {
  const number = parsePhoneNumberFromString(text, country)
  return number?.isValid() ? number : undefined
}

/** The parser also accepts numbers without their trunk prefix: "(415) 555-2671" as the German 04155 552671. */
const isComplete = (number: PhoneNumber, text: string) => {
  const digits = parseDigits(text)
  return (
    digits.includes(parseDigits(number.number)) ||
    digits.includes(parseDigits(number.formatNational({ nationalPrefix: false })))
  )
}

/**
 * Reads a number as address books store it: with any prefix, extension or invisible character. Without a calling code
 * it belongs to the user's own country, else to the United States.
 */
export const invitedNumber = (phone: string, ownCountry: CountryCode) => {
  const plain = withoutSeparators(phone)
  // Spares most users the slow parser.
  if (ownCountry === 'US' && /^\+1[2-9]\d{9}$/.test(plain)) return plain
  const text = phone
    // Since 2019 Mexican mobile numbers have no "1" after the calling code, but older entries do.
    .replace(/^(\D*(?:011|00)?\D*52)\D*1(?=(?:\D*\d){10}\D*$)/, '$1')
    // Without "+" the parser takes the calling code of German mobile numbers for an area code.
    .replace(/^[^\d+]*(?=49\D*1[5-7](?:\D*\d){8,9}\D*$)/, '+')
  // "00" is the international prefix in most countries. In some it has a third digit, as in "001 65 …" or "009 1 …".
  const own = readAs(text.replace(/^[^\d+]*00(?!1|\d\D)/, '+'), ownCountry) ?? readAs(text, ownCountry)
  if (own && isComplete(own, text)) return own.number
  const other =
    readAs(text.replace(/^[^\d+]*00/, '+'), 'US') ??
    own ??
    // Some entries lack the "+" before their calling code. Shorter ones may be local: "(34) 98765-4321" is Brazilian.
    readAs(text.replace(/^\D*(?=(?:\d\D*){12})/, '+'), 'US')
  return other?.number ?? plain
}
