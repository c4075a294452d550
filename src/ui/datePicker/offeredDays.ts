/** A day of the calendar; months count from 0, as `Date` has them. */
export type Day = { year: number; month: number; day: number }

const FIRST_YEAR = 1900

const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate()
const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index)

export const toDay = (date: Date): Day => ({ year: date.getFullYear(), month: date.getMonth(), day: date.getDate() })
export const toDate = ({ year, month, day }: Day) => new Date(year, month, day)

/** What can be chosen beside a day, so that no combination lies behind the latest one. */
export const offeredBeside = ({ year, month }: Day, latest: Day) => {
  const isLastYear = year === latest.year
  return {
    years: upTo(latest.year, FIRST_YEAR),
    months: upTo(isLastYear ? latest.month : 11, 0),
    days: upTo(isLastYear && month === latest.month ? latest.day : daysIn(year, month)),
  }
}

/** The nearest day that exists: 31 February becomes the 28th or 29th, and nothing lies behind the latest day. */
export const nearestDay = ({ year, month, day }: Day, latest: Day): Day => {
  const ownMonth = year === latest.year ? Math.min(month, latest.month) : month
  const { days } = offeredBeside({ year, month: ownMonth, day }, latest)
  return { year, month: ownMonth, day: Math.min(day, days.length) }
}
