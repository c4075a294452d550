import { weeksOf } from './calendarMonths'
import { type DayRange, daysBetween, type GivenRange, pickDay, startingRange } from './dayRange'

beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 1, 26, 23, 30) }))
afterAll(() => jest.useRealTimers())

const usual = { start: '2027-02-28', end: '2027-03-01' }

test.each<[what: string, given: GivenRange | undefined, firstDay: string, isSingle: boolean, expected: DayRange]>([
  ['nothing given', undefined, '2027-02-28', false, usual],
  ['empty texts', { startDate: '', endDate: '' }, '2027-02-28', false, usual],
  ['no text of a date', { startDate: 'soon', endDate: '2027-04-02' }, '2027-02-28', false, usual],
  ['a missing end', { startDate: '2027-04-01' }, '2027-02-28', false, usual],
  ['an end on the start', { startDate: '2027-04-01', endDate: '2027-04-01' }, '2027-02-28', false, usual],
  [
    'times behind the days',
    { startDate: '2027-04-01 00:00:00', endDate: '2027-04-04T00:00:00' },
    '2027-02-28',
    false,
    { start: '2027-04-01', end: '2027-04-04' },
  ],
  [
    'a start before the first day',
    { startDate: '2027-01-01', endDate: '2027-03-20' },
    '2027-03-10',
    false,
    { start: '2027-03-10', end: '2027-03-20' },
  ],
  [
    'all before the first day',
    { startDate: '2027-01-01', endDate: '2027-01-20' },
    '2027-03-31',
    false,
    { start: '2027-03-31', end: '2027-04-01' },
  ],
  ['one day alone', { startDate: '2027-05-31' }, '2027-02-28', true, { start: '2027-05-31', end: '2027-06-01' }],
])('a calendar starts well with %s', (_what, given, firstDay, isSingle, expected) => {
  expect(startingRange(given, firstDay, isSingle)).toEqual(expected)
})

test.each<
  [what: string, before: [string, string], day: string, isSingle: boolean, after: [string, string] | undefined]
>([
  ['the first press', ['', ''], '2027-03-01', false, ['2027-03-01', '']],
  ['the end', ['2027-03-01', ''], '2027-03-04', false, ['2027-03-01', '2027-03-04']],
  ['the start again', ['2027-03-01', ''], '2027-03-01', false, ['2027-03-01', '']],
  ['a day before the start', ['2027-03-10', ''], '2027-03-04', false, ['2027-03-04', '']],
  ['a third press', ['2027-03-01', '2027-03-04'], '2027-03-09', false, ['2027-03-09', '']],
  ['90 nights', ['2027-03-01', ''], '2027-05-30', false, ['2027-03-01', '2027-05-30']],
  ['91 nights', ['2027-03-01', ''], '2027-05-31', false, undefined],
  [
    'one day, before the end that is kept',
    ['2027-03-01', '2027-03-04'],
    '2027-03-02',
    true,
    ['2027-03-02', '2027-03-04'],
  ],
  ['one day, behind that end', ['2027-03-01', '2027-03-04'], '2027-03-08', true, ['2027-03-08', '']],
])('a press picks %s', (_what, [start, end], day, isSingle, after) => {
  expect(pickDay({ start, end }, day, isSingle)).toEqual(after && { start: after[0], end: after[1] })
})

test('the weeks of two years contain every day once, under its weekday', () => {
  const months = Array.from(
    { length: 24 },
    (_, index) => `${2027 + Math.floor(index / 12)}-${String((index % 12) + 1).padStart(2, '0')}`,
  )
  const days = months.flatMap(month => weeksOf(month).flat()).filter(Boolean)
  expect(days).toHaveLength(365 + 366)
  expect(days.every((day, index) => index === 0 || daysBetween(days[index - 1]!, day) === 1)).toBe(true)
  const columns = months
    .flatMap(weeksOf)
    .flatMap(week => week.map((day, column) => day && new Date(`${day}T12:00Z`).getUTCDay() === column))
  expect(columns).not.toContain(false)
})
