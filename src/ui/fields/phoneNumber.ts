import { AsYouType, type CountryCode, getCountryCallingCode } from 'libphonenumber-js/min'

import { toLatinDigits } from '@/services/utils/texts'

import { phoneCountries } from './phoneCountries'

/** Country and text of a phone field. */
export type PhoneEntry = { country: CountryCode; text: string }

const parse = ({ country, text }: PhoneEntry) => {
  const parser = new AsYouType(country)
  const formatted = parser.input(text)
  return { formatted, number: parser.getNumber(), country: parser.getCountry(), callingCode: parser.getCallingCode() }
}

// The main country of each shared calling code.
const mainCountries: Partial<Record<string, CountryCode>> = { 1: 'US', 7: 'RU', 39: 'IT', 44: 'GB', 47: 'NO', 61: 'AU' }

const countryOf = (entry: PhoneEntry) => {
  const { country, callingCode } = parse(entry)
  if (country) return country
  if (!callingCode || getCountryCallingCode(entry.country) === callingCode) return entry.country
  const sameCode = phoneCountries.find(([code]) => getCountryCallingCode(code) === callingCode)
  return mainCountries[callingCode] ?? sameCode?.[0] ?? entry.country
}

/** The stored format: "+", calling code and digits. Empty without digits after the calling code. */
export const numberOf = (entry: PhoneEntry): string => parse(entry).number?.number ?? ''

/** Formats the number nationally and selects its country. */
export const tidy = (entry: PhoneEntry): PhoneEntry => {
  const { number } = parse(entry)
  return number ? { country: countryOf(entry), text: number.formatNational() } : entry
}

/** Handles typed and pasted text. A leading "+" also selects the country. */
export const typeInto = (entry: PhoneEntry, typed: string): PhoneEntry => {
  // "00" is the international prefix in most countries.
  const text = toLatinDigits(typed)
    .replace(/[^\d+() .-]/g, '')
    .replace(/^\s*00\s*(?=\d)/, '+')
  const next = { country: entry.country, text }
  const country = text.trimStart().startsWith('+') ? countryOf(next) : entry.country
  // Formats only when typing at the end; elsewhere it would move the caret.
  const isAppended = text.length > entry.text.length && text.startsWith(entry.text)
  return { country, text: isAppended ? parse(next).formatted : text }
}

/** Keeps the digits. */
export const moveTo = (entry: PhoneEntry, country: CountryCode): PhoneEntry => {
  const digits = parse(entry).number?.nationalNumber ?? entry.text.replace(/\D/g, '')
  return tidy({ country, text: digits })
}

/** A stored number without "+" belongs to the selected country. */
export const load = (stored: string, country: CountryCode): PhoneEntry => tidy(typeInto({ country, text: '' }, stored))
