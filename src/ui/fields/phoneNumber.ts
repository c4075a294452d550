import { AsYouType, type CountryCode, getCountryCallingCode } from 'libphonenumber-js/min'

import { phoneCountries } from './phoneCountries'

/** What stands in a phone field: the chosen country and the text beside it. */
export type PhoneEntry = { country: CountryCode; text: string }

const parse = ({ country, text }: PhoneEntry) => {
  const parser = new AsYouType(country)
  const formatted = parser.input(text)
  return { formatted, number: parser.getNumber(), country: parser.getCountry(), callingCode: parser.getCallingCode() }
}

// Countries that share a calling code: the one that most of its numbers belong to.
const mainCountries: Partial<Record<string, CountryCode>> = { 1: 'US', 7: 'RU', 39: 'IT', 44: 'GB', 47: 'NO', 61: 'AU' }

const countryOf = (entry: PhoneEntry) => {
  const { country, callingCode } = parse(entry)
  if (country) return country
  if (!callingCode || getCountryCallingCode(entry.country) === callingCode) return entry.country
  const sameCode = phoneCountries.find(([code]) => getCountryCallingCode(code) === callingCode)
  return mainCountries[callingCode] ?? sameCode?.[0] ?? entry.country
}

/** The number as the app stores it: "+", country code and digits. Empty until there is a digit of its own. */
export const numberOf = (entry: PhoneEntry): string => parse(entry).number?.number ?? ''

/** Shows a number the way people in its country write it, with its country in the picker. */
export const tidy = (entry: PhoneEntry): PhoneEntry => {
  const { number } = parse(entry)
  return number ? { country: countryOf(entry), text: number.formatNational() } : entry
}

/** A typed or pasted text. One that begins with "+" also chooses the country. */
export const typeInto = (entry: PhoneEntry, typed: string): PhoneEntry => {
  // Where people dial 00 to reach another country, they write it too.
  const text = typed.replace(/[^\d+() .-]/g, '').replace(/^\s*00\s*(?=\d)/, '+')
  const next = { country: entry.country, text }
  const country = text.trimStart().startsWith('+') ? countryOf(next) : entry.country
  // Blanks and brackets are put in at the end only: elsewhere they would push the caret away.
  const isAppended = text.length > entry.text.length && text.startsWith(entry.text)
  return { country, text: isAppended ? parse(next).formatted : text }
}

/** The same digits in another country. */
export const moveTo = (entry: PhoneEntry, country: CountryCode): PhoneEntry => {
  const digits = parse(entry).number?.nationalNumber ?? entry.text.replace(/\D/g, '')
  return tidy({ country, text: digits })
}

/** A stored number. Without a "+" it belongs to the country that is chosen. */
export const load = (stored: string, country: CountryCode): PhoneEntry => tidy(typeInto({ country, text: '' }, stored))
