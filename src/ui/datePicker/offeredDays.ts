/** Months count from 0, as in `Date`. */
export type Day = { year: number; month: number; day: number }

/** Earliest birthday of a traveller. */
const FIRST_DAY: Day = { year: 1900, month: 0, day: 1 }

const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate()
const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index)

export const toDay = (date: Date): Day => ({ year: date.getFullYear(), month: date.getMonth(), day: date.getDate() })
export const toDate = ({ year, month, day }: Day) => new Date(year, month, day)

/** The options of each wheel, so that every combination is within the limits. */
export const offeredBeside = ({ year, month }: Day, latest: Day, earliest = FIRST_DAY) => {
  const isLastYear = year === latest.year
  const isFirstYear = year === earliest.year
  return {
    years: upTo(latest.year, earliest.year),
    months: upTo(isLastYear ? latest.month : 11, isFirstYear ? earliest.month : 0),
    days: upTo(
      isLastYear && month === latest.month ? latest.day : daysIn(year, month),
      isFirstYear && month === earliest.month ? earliest.day : 1,
    ),
  }
}

const within = (offered: number[], wanted: number) =>
  Math.min(Math.max(wanted, offered[0] ?? wanted), offered.at(-1) ?? wanted)

/** The nearest valid day: 31 February becomes the 28th or 29th. */
export const nearestDay = (wanted: Day, latest: Day, earliest = FIRST_DAY): Day => {
  const year = within(offeredBeside(wanted, latest, earliest).years, wanted.year)
  const month = within(offeredBeside({ ...wanted, year }, latest, earliest).months, wanted.month)
  const day = within(offeredBeside({ ...wanted, year, month }, latest, earliest).days, wanted.day)
  return { year, month, day }
}
