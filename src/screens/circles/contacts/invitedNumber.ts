import { type CountryCode, parseDigits, parsePhoneNumberFromString } from 'libphonenumber-js/min'

import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

/** Without "+" the number counts as North American. */
export const withoutSeparators = (phone: string) => removePhoneFormatingAndAddCountryCode(phone).replace(/[\s()-]/g, '')

const readAs = (text: string, country: CountryCode) => {
  const number = parsePhoneNumberFromString(text, country)
  if (!number?.isValid()) return
  // The parser also accepts numbers without their trunk prefix, e.g. "(415) 555-2671" as the German 04155 552671.
  const digits = parseDigits(text)
  const isComplete =
    digits.includes(parseDigits(number.number)) ||
    digits.includes(parseDigits(number.formatNational({ nationalPrefix: false })))
  return isComplete ? number.number : undefined
}

/**
 * Reads a number as address books store it: with any prefix, extension or invisible character. Without a calling code
 * it belongs to the user's own country, else to the United States.
 */
export const invitedNumber = (phone: string, ownCountry: CountryCode) => {
  const plain = withoutSeparators(phone)
  // Spares most users the parser, which would block the app for a second when it reads thousands of contacts.
  if (ownCountry === 'US' && /^\+1[2-9]\d{9}$/.test(plain)) return plain
  // "00" is the international prefix in most countries.
  const text = phone.replace(/^[^\d+]*00/, '+')
  return readAs(text, ownCountry) ?? readAs(text, 'US') ?? plain
}
