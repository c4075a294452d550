import { nearestDay, offeredBeside } from './offeredDays'

const latest = { year: 2025, month: 5, day: 18 }

test.each([
  ['a day that exists', [1990, 6, 31], [1990, 6, 31]],
  ['31 February', [1990, 1, 31], [1990, 1, 28]],
  ['31 February of a leap year', [1992, 1, 31], [1992, 1, 29]],
  ['a later day of this month', [2025, 5, 30], [2025, 5, 18]],
  ['a later month of this year', [2025, 11, 10], [2025, 5, 10]],
  ['a later month and day of this year', [2025, 11, 31], [2025, 5, 18]],
])('%s', (_, [year = 0, month = 0, day = 0], expected) => {
  expect(Object.values(nearestDay({ year, month, day }, latest))).toEqual(expected)
})

test('offers no day after the latest one', () => {
  const offered = offeredBeside(latest, latest)
  expect([offered.years.at(-1), offered.months.at(-1), offered.days.at(-1)]).toEqual([2025, 5, 18])
  expect(offeredBeside({ year: 2024, month: 5, day: 1 }, latest).days).toHaveLength(30)
})

test('offers no day before the earliest one', () => {
  const earliest = { year: 2007, month: 5, day: 19 }
  const offered = offeredBeside(earliest, latest, earliest)
  expect([offered.years[0], offered.months[0], offered.days[0]]).toEqual([2007, 5, 19])
  expect(nearestDay({ year: 1990, month: 0, day: 1 }, latest, earliest)).toEqual(earliest)
  expect(nearestDay({ year: 2008, month: 0, day: 1 }, latest, earliest)).toEqual({ year: 2008, month: 0, day: 1 })
})
