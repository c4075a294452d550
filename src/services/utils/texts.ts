type OptionalText = string | null | undefined

// Splits by characters, since names may begin with an emoji.
const initial = (word = '') => [...word][0] ?? ''

/** Capitalises the first letter and keeps the others. */
export const withCapital = (word: string) => initial(word).toUpperCase() + word.slice(initial(word).length)

/** "STAYS" → "Stays" */
export const capitalize = (text: OptionalText) => withCapital((text ?? '').toLowerCase())

/** "DOUBLE QUEEN" → "Double Queen" */
export const convertToCamelCase = (text: OptionalText) =>
  (text ?? '').toLowerCase().split(' ').map(withCapital).join(' ')

/** "LOS ANGELES INTL (LAX)" → "Los Angeles Intl Lax" */
export const startCase = (text: OptionalText) =>
  ((text ?? '').toLowerCase().match(/[\p{L}\p{N}\p{M}'’]+/gu) ?? []).map(withCapital).join(' ')

/** "resort_fee" → "Resort Fee" */
export const formatUnderscoresToTitle = (text: OptionalText) => (text ?? '').split('_').map(withCapital).join(' ')

export const getOnlyFirstName = (fullName: OptionalText) => fullName?.split(' ')[0] ?? ''

/** Initials of both names; "" if one is missing. */
export const getInitials = (firstName: OptionalText, lastName: OptionalText) =>
  firstName && lastName ? (initial(firstName) + initial(lastName)).toUpperCase() : ''

/** "1 stay", "2 stays" */
export const counted = (count: number, what: string) => `${count} ${what}${count === 1 ? '' : 's'}`

/** Non-breaking text; the word joiner also prevents a break after a dash. */
export const unbroken = (text: string) => text.replaceAll('- ', '-\u2060 ').replaceAll(' ', '\u00a0')

const keyboardDigits = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९'

/** Converts the digits of Arabic, Persian and Hindi keyboards to 0–9. */
export const toLatinDigits = (text: string) =>
  text.replace(/[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f]/g, digit => String(keyboardDigits.indexOf(digit) % 10))

/** Contacts without a name are listed by their phone number. */
const isPhoneNumber = (name: string) => /^\+?[\d\s().-]{6,}$/.test(name)

/** The first letters of the first and the last word: "Ana Maria Costa" → "AC", "Ana" → "A", "+1 415 555 0101" → "" */
export const getNameInitials = (name: string) => {
  if (isPhoneNumber(name)) return ''
  const words = name.split(/\s+/).filter(Boolean)
  return initial(words[0]) + (words.length > 1 ? initial(words.at(-1)) : '')
}

/** "Ana Maria Costa" → "Ana C." */
export const shortName = (name: string) => {
  const words = name.split(/\s+/).filter(Boolean)
  return words.length > 1 ? `${words[0]} ${initial(words.at(-1))}.` : name
}

/** Initials for avatars; a single word gives its letter twice. */
export const initialsOf = (name: string) => {
  const initials = getNameInitials(name).toUpperCase()
  return [...initials].length === 1 ? initials.repeat(2) : initials
}

/** Initials of every word, for circle invitations. */
export const getImageAltName = (name: OptionalText) =>
  (name ?? '')
    .split(' ')
    .map(word => initial(word))
    .join('')

/** Splits a text into sentences, ignoring "i.e.". */
export const formatToArrayOfString = (text: OptionalText) =>
  (text ?? '')
    .replaceAll('i.e. ', 'i.e.')
    .split('. ')
    .map(sentence => sentence.trim().replaceAll('i.e.', 'i.e. '))
    .filter(Boolean)

export const sortMapAlphabetticallyAsc = (texts: Record<string, string>) => Object.values(texts).sort()

/** Truncates a text with "..." if it is too long. */
export const truncateText = (text: OptionalText, limit = 56) =>
  text && text.length > limit ? `${text.slice(0, limit)}...` : (text ?? '')

/** "2 days 3 hours 15 minutes" → "2d 3h 15m" */
export const getformattedDuration = (duration: OptionalText) =>
  (duration ?? '')
    .replace(/ *days?/g, 'd')
    .replace(/ *hours?/g, 'h')
    .replace(/ *minutes?/g, 'm')

/** Capitalises words in upper case: "BED AND BREAKFAST" → "Bed And Breakfast" */
export const convertToCapitalized = (text: OptionalText) =>
  (text ?? '').replace(/\b[A-Z]+\b/g, word => word.charAt(0) + word.slice(1).toLowerCase())

/** Sorts by character code, as the service does: capitals first. */
export const byName = (one: { Name: string }, other: { Name: string }) =>
  one.Name < other.Name ? -1 : one.Name > other.Name ? 1 : 0

/** Template tag that renders null and undefined as "". */
export const orEmpty = (texts: TemplateStringsArray, ...values: unknown[]) =>
  String.raw({ raw: texts }, ...values.map(value => value ?? ''))

export const hasText = (text: OptionalText) => Boolean(text?.trim())
