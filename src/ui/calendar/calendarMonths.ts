import { addMonths, getDaysInMonth } from 'date-fns'

import { dayText, readDay } from '@/services/utils/dates'

const firstOf = (month: string) => readDay(`${month}-01`)

/** "yyyy-MM" texts, starting with the month of a day. */
export const monthsFrom = (day: string, count: number) =>
  Array.from({ length: count }, (_, index) => dayText(addMonths(firstOf(day.slice(0, 7)), index)).slice(0, 7))

/** Weeks from Sunday to Saturday; "" for days of other months. */
export const weeksOf = (month: string) => {
  const before = firstOf(month).getDay()
  const days = getDaysInMonth(firstOf(month))
  return Array.from({ length: Math.ceil((before + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => {
      const day = week * 7 + column - before + 1
      return day > 0 && day <= days ? `${month}-${String(day).padStart(2, '0')}` : ''
    }),
  )
}
