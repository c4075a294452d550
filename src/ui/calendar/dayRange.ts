import { addDays, differenceInCalendarDays } from 'date-fns'

import { dayText, readDay } from '@/services/utils/dates'

/** Days as "yyyy-MM-dd", which sort like dates; "" for none. */
export type DayRange = { start: string; end: string }

/** Date texts, with or without a time. */
export type GivenRange = { startDate?: string | null; endDate?: string | null }

export const LONGEST_RANGE = 90

export const today = () => dayText(new Date())
export const daysAfter = (day: string, count: number) => dayText(addDays(readDay(day), count))
/** The default first selectable day. */
export const defaultFirstDay = (now = today()) => daysAfter(now, 2)
export const daysBetween = (first: string, last: string) => differenceInCalendarDays(readDay(last), readDay(first))

/** The initial selection: the given range if valid, else the night after tomorrow. */
export const startingRange = (given: GivenRange | undefined, firstDay: string, isSingle: boolean): DayRange => {
  const known = { start: dayText(given?.startDate), end: dayText(given?.endDate) }
  const isUsable = known.start && (isSingle || (known.end && known.end > known.start))
  const { start, end } = isUsable ? known : { start: defaultFirstDay(), end: daysAfter(today(), 3) }
  const first = start < firstDay ? firstDay : start
  return { start: first, end: end > first ? end : daysAfter(first, 1) }
}

/** The selection after a press; undefined if the range would be too long. */
export const pickDay = ({ start, end }: DayRange, day: string, isSingle: boolean): DayRange | undefined => {
  // Keeps the end for a return to range mode.
  if (isSingle) return { start: day, end: end > day ? end : '' }
  if (!start || end || day < start) return { start: day, end: '' }
  if (day === start) return { start, end }
  return daysBetween(start, day) > LONGEST_RANGE ? undefined : { start, end: day }
}
