import { DAY } from '@/services/utils/durations'

import {
  convertRefundabilityDate,
  convertTimeStringTo12HourFormat,
  convertUnixTimestampToDate,
  dayText,
  formatCalendarDate,
  formatDateDifference,
  formatDateToString,
  formatFlightDate,
  formatFromAndToDateInShort,
  getNumberOfNights,
  getYearFromDate,
  globalDateFomatting,
  globalTimeFomatting,
  isEarlierOrSame,
  readDay,
} from './dates'

const noon = String(new Date(2024, 0, 5, 12).getTime())

// Dates of birth include days of clock changes.
const birthdays = Array.from({ length: 27_000 }, (_, day) =>
  new Date(Date.UTC(1934, 0, 1 + day)).toISOString().slice(0, 10),
)
const misread = birthdays.filter(day => {
  const [year, month, date] = day.split('-')
  return formatCalendarDate(day, 'MM/dd/yyyy') !== `${month}/${date}/${year}` || dayText(readDay(day)) !== day
})

/** Expected results of the date functions in every time zone. */
const table: [said: unknown, expected: unknown][] = [
  // A date stays the same in every format of the services.
  [formatCalendarDate('2024-01-05', 'EEE, MMM d'), 'Fri, Jan 5'],
  [formatCalendarDate('2024-01-05 00:00:00', 'EEE, MMM dd yyyy'), 'Fri, Jan 05 2024'],
  [formatCalendarDate('2024-01-05T00:00:00', 'MM/dd/yy'), '01/05/24'],
  [formatCalendarDate('2024-01-05T23:30:00Z', 'EEE, MMM d'), 'Fri, Jan 5'],
  [formatCalendarDate('2024-01-05T00:30:00+13:00', 'EEE, MMM d'), 'Fri, Jan 5'],
  [formatCalendarDate('2024-01-05T14:30:00', 'h:mm a'), '2:30 PM'],
  [formatCalendarDate('soon', 'MMM d'), ''],
  [formatCalendarDate(undefined, 'MMM d'), ''],
  [globalDateFomatting('2024-01-05T00:00:00'), 'Fri, Jan 5'],
  [globalDateFomatting('2024-01-05T14:30:00', true, true), 'Fri, Jan 5, 2024, 2:30 PM'],
  [formatDateToString('1990-01-05'), 'Jan 05, 1990'],
  [misread, []],
  [dayText('2024-01-05 00:00:00'), '2024-01-05'],
  [dayText(new Date(2024, 0, 5, 23, 59)), '2024-01-05'],
  [formatFlightDate('2024-01-05 00:00:00'), '2024-01-05T00:00:00'],
  [formatFlightDate(new Date(2024, 0, 5, 14, 30)), '2024-01-05T00:00:00'],
  [formatFlightDate('soon'), ''],
  [formatFromAndToDateInShort('2024-01-05', '2024-01-09T00:00:00'), 'Jan 5 - 9'],
  [formatFromAndToDateInShort('2024-01-30', '2024-02-02'), 'Jan 30 - Feb 2'],
  [formatFromAndToDateInShort('2024-01-30', undefined), ''],
  [globalTimeFomatting('2024-01-05T14:30:00'), '1/5/2024, 2:30 PM'],
  [getYearFromDate('2024-01-01'), 2024],
  [getYearFromDate('2024-01-01T00:00:00.000Z'), 2024],

  // Nights including clock changes in America, Europe and New Zealand.
  [getNumberOfNights('2024-01-05', '2024-01-08'), 3],
  [getNumberOfNights('2024-03-09', '2024-03-11'), 2],
  [getNumberOfNights('2024-11-02', '2024-11-04'), 2],
  [getNumberOfNights('2024-03-30 00:00:00', '2024-04-01'), 2],
  [getNumberOfNights('2024-10-26T00:00:00', '2024-10-28 00:00:00'), 2],
  [getNumberOfNights('2024-04-06T00:00:00Z', '2024-04-08T00:00:00Z'), 2],
  [getNumberOfNights(new Date(2024, 8, 28), new Date(2024, 8, 30)), 2],
  [getNumberOfNights('2024-01-05T15:00:00', '2024-01-07T11:00:00'), 2],
  [getNumberOfNights('2024-01-08', '2024-01-05'), -3],
  [getNumberOfNights('2024-01-05', undefined), 0],

  // Times of day; 2:30 doesn't exist on every date.
  [convertTimeStringTo12HourFormat('14:05:00'), '2:05 PM'],
  [convertTimeStringTo12HourFormat('00:30:00'), '12:30 AM'],
  [convertTimeStringTo12HourFormat('02:30:00'), '2:30 AM'],
  [isEarlierOrSame('09:00:00', '09:00:00'), true],
  [isEarlierOrSame('23:00:00', '09:00:00'), false],
  [isEarlierOrSame('late', '09:00:00'), false],
  [isEarlierOrSame('08:30', '09:00:00'), true],
  [isEarlierOrSame('09:01', '09:00'), false],

  [convertUnixTimestampToDate(`/Date(${noon})/`), 'January 5, 2024'],
  [convertUnixTimestampToDate(''), ''],
  [convertRefundabilityDate(`/Date(${noon}+0000)/`), 'Jan 05, 2024'],
  [convertRefundabilityDate('never'), null],

  [formatDateDifference(0, 59_999), '59s'],
  [formatDateDifference(60_000, 0), '1m'],
  [formatDateDifference(0, 7 * DAY - 1), '6d'],
  [formatDateDifference(0, 29 * DAY), '4w'],
  [formatDateDifference(0, 364 * DAY), '12m'],
  [formatDateDifference(0, 365 * DAY), '1y'],
]

console.log(JSON.stringify({ offset: new Date(2024, 0, 1).getTimezoneOffset(), table }))
