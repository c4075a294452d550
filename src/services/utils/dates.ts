import { addDays, differenceInCalendarDays, format, isSameMonth, isValid, parseISO } from 'date-fns'

// Only date-fns parses and formats dates. Engines differ: some read a bare date as midnight UTC, which is the day
// before in America, and some put unusual blanks before AM and PM.

type OptionalText = string | null | undefined

const write = (date: Date, pattern: string) => {
  if (!isValid(date)) return ''
  try {
    return format(date, pattern)
  } catch (error) {
    console.warn(error)
    return ''
  }
}

/**
 * The date at the start of a text, as local midnight. Services send "yyyy-MM-dd", often with a time that is ignored.
 */
export const readDay = (text: string) => {
  const day = parseISO(`${text.split(/[T ]/)[0]}T00:00Z`)
  // Parsing as a local time would shift some historic dates whose midnight was skipped by a clock change.
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
}

const dayOf = (value: string | Date) => (typeof value === 'string' ? readDay(value) : value)

/** The date in the form of search requests: "yyyy-MM-dd". */
export const dayText = (value: Date | OptionalText) => (value ? write(dayOf(value), 'yyyy-MM-dd') : '')

/** Whether a date is before today on this device; false for invalid ones. */
export const isPastDay = (value: Date | OptionalText, today = dayText(new Date())) => {
  const day = dayText(value)
  return day !== '' && day < today
}

// Midnight, also in UTC, means a date without a time.
const MIDNIGHT = /[T ]00:00(:00(\.0+)?)?Z?$/
const read = (value: string | Date) => (typeof value === 'string' ? parseISO(value.replace(MIDNIGHT, '')) : value)

/** "Fri, Jan 5", with the year "Fri, Jan 5, 2024", with the time "Fri, Jan 5, 2:30 PM". */
export const globalDateFomatting = (value: OptionalText, withTime = false, withYear = false) =>
  value ? write(read(value), `EEE, MMM d${withYear ? ', yyyy' : ''}${withTime ? ', h:mm a' : ''}`) : ''

/** Formats the date of a text. Only patterns with a time convert it to the local time zone. */
export const formatCalendarDate = (value: OptionalText, pattern: string) =>
  value ? write(/[hHms]/.test(pattern) ? parseISO(value) : readDay(value), pattern) : ''

export const formatDate = formatCalendarDate

/** "1/5/2024, 2:30 PM" */
export const globalTimeFomatting = (value: OptionalText) => (value ? write(read(value), 'M/d/yyyy, h:mm a') : '')

/** Returns values that are no dates as text. */
export const formatDateFns = (value: Date | OptionalText, pattern: string) =>
  value ? write(read(value), pattern) || String(value) : ''

/** "Jan 5 - 9", over the end of a month "Jan 30 - Feb 2". */
export const formatFromAndToDateInShort = (from: OptionalText, to: OptionalText) => {
  const first = formatCalendarDate(from, 'MMM d')
  const last = formatCalendarDate(to, 'MMM d')
  if (!from || !to || !first || !last) return ''
  return `${first} - ${isSameMonth(readDay(from), readDay(to)) ? formatCalendarDate(to, 'd') : last}`
}

/** Text of a search form: "Fri, Jan 5 - Sun, Jan 7"; "" while a date is missing. */
export const formatSearchDates = (from: OptionalText, to: OptionalText) => {
  const [first, last] = [from, to].map(day => formatCalendarDate(day, 'EEE, MMM d'))
  return first && last ? `${first} - ${last}` : ''
}

/** Date in the form of a flight search: "2024-01-05T00:00:00". */
export const formatFlightDate = (value: Date | OptionalText) => dayText(value) && `${dayText(value)}T00:00:00`

/** "1990-01-05" → "Jan 05, 1990" */
export const formatDateToString = (value: OptionalText) => formatCalendarDate(value, 'MMM dd, yyyy')

const SECONDS: [limit: number, unit: number, letter: string][] = [
  [60, 1, 's'],
  [3_600, 60, 'm'],
  [86_400, 3_600, 'h'],
  [604_800, 86_400, 'd'],
  [2_592_000, 604_800, 'w'],
  [31_536_000, 2_592_000, 'm'],
  [Infinity, 31_536_000, 'y'],
]

/** Elapsed time in its largest unit: "59s", "5m", "3d". Months share "m" with minutes. */
export const formatDateDifference = (first: Date | number, second: Date | number) => {
  const seconds = Math.abs(Number(first) - Number(second)) / 1000
  const row = SECONDS.find(([limit]) => seconds < limit)
  return row ? Math.floor(seconds / row[1]) + row[2] : ''
}

// Times of day are handled as numbers, since some don't exist on the night of a clock change.
const secondsOfDay = (time: OptionalText) => {
  const [, ...parts] = /^(\d{1,2}):(\d{1,2})(?::(\d{1,2}))?$/.exec(time ?? '') ?? []
  const [hours = NaN, minutes = 0, seconds = 0] = parts.map(part => Number(part ?? 0))
  return hours < 24 && minutes < 60 && seconds < 60 ? (hours * 60 + minutes) * 60 + seconds : NaN
}

/** "14:05:00" → "2:05 PM" */
export const convertTimeStringTo12HourFormat = (time: OptionalText) => {
  const seconds = secondsOfDay(time)
  if (Number.isNaN(seconds)) return ''
  const hours = Math.floor(seconds / 3600)
  const minutes = String(Math.floor(seconds / 60) % 60).padStart(2, '0')
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`
}

/** Whether the first time ("HH:mm:ss" or "HH:mm") isn't later than the second. */
export const isEarlierOrSame = (first: OptionalText, second: OptionalText) =>
  secondsOfDay(first) <= secondsOfDay(second)

// The hotel service sends times as milliseconds between other characters.
const readMilliseconds = (text: OptionalText) => {
  const digits = /\d+/.exec(text ?? '')?.[0]
  return digits && new Date(Number(digits))
}

/** End of free cancellation of a booked stay: "January 5, 2024". */
export const convertUnixTimestampToDate = (text: OptionalText) => {
  const date = readMilliseconds(text)
  return date ? write(date, 'MMMM d, yyyy') : ''
}

/** End of free cancellation of a room: "Jan 05, 2024", or null. */
export const convertRefundabilityDate = (text: OptionalText) => {
  const date = readMilliseconds(text)
  return date ? write(date, 'MMM dd, yyyy') : null
}

/** Dates of hotel deals: five nights from the day after tomorrow. */
export const getDealsWindow = () => {
  const today = new Date()
  return { checkIn: dayText(addDays(today, 2)), checkOut: dayText(addDays(today, 7)) }
}

/** "Jan 7 - Jan 12" */
export const getDealsDate = () => {
  const { checkIn, checkOut } = getDealsWindow()
  return `${formatCalendarDate(checkIn, 'MMM d')} - ${formatCalendarDate(checkOut, 'MMM d')}`
}

/** Number of nights, ignoring times; 0 while a date is missing. */
export const getNumberOfNights = (checkIn: Date | OptionalText, checkOut: Date | OptionalText) =>
  (checkIn && checkOut && differenceInCalendarDays(dayOf(checkOut), dayOf(checkIn))) || 0

export const getYearFromDate = (value: OptionalText) => (value && read(value).getFullYear()) || ''
