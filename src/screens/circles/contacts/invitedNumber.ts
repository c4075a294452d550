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
  // Since 2019 Mexican mobile numbers have no "1" after the calling code, but older entries do.
  const text = phone.replace(/^(\D*(?:011|00)?\D*52)\D*1(?=(?:\D*\d){10}\D*$)/, '$1')
  // Some entries have "00" or nothing before their calling code. The latter need 12 digits, since a shorter number can
  // be local: "(34) 98765-4321" is Brazilian.
  const international = readAs(text.replace(/^[^\d+]*(?:00|(?=(?:\d\D*){12}))/, '+'), 'US')
  // In some countries the prefix has a third digit, as in "001 65 …" or "009 1 …", which only `own` reads.
  const hasUsualPrefix = /^[^\d+]*00(?!1|\d\D)/.test(text)
  if (international && hasUsualPrefix) return international.number
  const own = readAs(text, ownCountry)
  if (own && isComplete(own, text)) return own.number
  // The parser takes some calling codes for area codes in their own country, as in the Indonesian "62 811 234 567".
  const withCode = readAs(text.replace(/^\D*/, '+'), ownCountry)
  return (withCode?.country === ownCountry ? withCode : (international ?? own))?.number ?? plain
}
