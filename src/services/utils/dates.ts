import { addDays, differenceInCalendarDays, format, isSameMonth, isValid, parseISO } from 'date-fns'

// Date texts are read and written by date-fns alone. The engines differ: some read a bare date as midnight in UTC,
// which is the day before in America, and some put odd blanks before AM and PM.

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
 * The calendar day that a text names, at the start of that day on this device. The services write days as
 * "yyyy-MM-dd", and often put a time behind it, which doesn't count.
 */
export const readDay = (text: string) => parseISO(text.split(/[T ]/)[0] ?? '')

const dayOf = (value: string | Date) => (typeof value === 'string' ? readDay(value) : value)

/** The calendar day that a date text or a date names, as searches send it: "yyyy-MM-dd". */
export const dayText = (value: Date | OptionalText) => (value ? write(dayOf(value), 'yyyy-MM-dd') : '')

/** Whether a day lies before today, on this device. A day that isn't known doesn't. */
export const isPastDay = (value: Date | OptionalText, today = dayText(new Date())) => {
  const day = dayText(value)
  return day !== '' && day < today
}

// A time of midnight says that a day is meant, in UTC as well.
const MIDNIGHT = /[T ]00:00(:00(\.0+)?)?Z?$/
const read = (value: string | Date) => (typeof value === 'string' ? parseISO(value.replace(MIDNIGHT, '')) : value)

/** "Fri, Jan 5", with the year "Fri, Jan 5, 2024", with the time "Fri, Jan 5, 2:30 PM". */
export const globalDateFomatting = (value: OptionalText, withTime = false, withYear = false) =>
  value ? write(read(value), `EEE, MMM d${withYear ? ', yyyy' : ''}${withTime ? ', h:mm a' : ''}`) : ''

/** Writes the day that a text names. Only a pattern with time fields turns it into this device's time zone. */
export const formatCalendarDate = (value: OptionalText, pattern: string) =>
  value ? write(/[hHms]/.test(pattern) ? parseISO(value) : readDay(value), pattern) : ''

export const formatDate = formatCalendarDate

/** "1/5/2024, 2:30 PM" */
export const globalTimeFomatting = (value: OptionalText) => (value ? write(read(value), 'M/d/yyyy, h:mm a') : '')

/** What is no date comes back as a text. */
export const formatDateFns = (value: Date | OptionalText, pattern: string) =>
  value ? write(read(value), pattern) || String(value) : ''

/** "Jan 5 - 9", over the end of a month "Jan 30 - Feb 2". */
export const formatFromAndToDateInShort = (from: OptionalText, to: OptionalText) => {
  const first = formatCalendarDate(from, 'MMM d')
  const last = formatCalendarDate(to, 'MMM d')
  if (!from || !to || !first || !last) return ''
  return `${first} - ${isSameMonth(readDay(from), readDay(to)) ? formatCalendarDate(to, 'd') : last}`
}

/** What a search form shows: "Fri, Jan 5 - Sun, Jan 7"; "" while one of the days is missing. */
export const formatSearchDates = (from: OptionalText, to: OptionalText) => {
  const [first, last] = [from, to].map(day => formatCalendarDate(day, 'EEE, MMM d'))
  return first && last ? `${first} - ${last}` : ''
}

/** The day of a flight as its search sends it: "2024-01-05T00:00:00". */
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

/** How long ago something was, in its largest unit: "59s", "5m", "3d". Months share their letter with minutes. */
export const formatDateDifference = (first: Date | number, second: Date | number) => {
  const seconds = Math.abs(Number(first) - Number(second)) / 1000
  const row = SECONDS.find(([limit]) => seconds < limit)
  return row ? Math.floor(seconds / row[1]) + row[2] : ''
}

// Times of day are compared and written as numbers: on the night when the clocks change, some of them don't exist.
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

/** Whether the first of two times of day ("HH:mm:ss" or "HH:mm") is not the later one. */
export const isEarlierOrSame = (first: OptionalText, second: OptionalText) =>
  secondsOfDay(first) <= secondsOfDay(second)

// The hotel service writes moments as milliseconds with other characters around them.
const readMilliseconds = (text: OptionalText) => {
  const digits = /\d+/.exec(text ?? '')?.[0]
  return digits && new Date(Number(digits))
}

/** Until when a booked stay can be cancelled: "January 5, 2024". */
export const convertUnixTimestampToDate = (text: OptionalText) => {
  const date = readMilliseconds(text)
  return date ? write(date, 'MMMM d, yyyy') : ''
}

/** Until when a room can be given back: "Jan 05, 2024", or nothing. */
export const convertRefundabilityDate = (text: OptionalText) => {
  const date = readMilliseconds(text)
  return date ? write(date, 'MMM dd, yyyy') : null
}

/** The days for which hotel deals are shown and searched: from the day after tomorrow, for five nights. */
export const getDealsWindow = () => {
  const today = new Date()
  return { checkIn: dayText(addDays(today, 2)), checkOut: dayText(addDays(today, 7)) }
}

/** "Jan 7 - Jan 12" */
export const getDealsDate = () => {
  const { checkIn, checkOut } = getDealsWindow()
  return `${formatCalendarDate(checkIn, 'MMM d')} - ${formatCalendarDate(checkOut, 'MMM d')}`
}

/** Nights from check-in to check-out, whatever the time of day; 0 while one of them is missing. */
export const getNumberOfNights = (checkIn: Date | OptionalText, checkOut: Date | OptionalText) =>
  (checkIn && checkOut && differenceInCalendarDays(dayOf(checkOut), dayOf(checkIn))) || 0

export const getYearFromDate = (value: OptionalText) => (value && read(value).getFullYear()) || ''
