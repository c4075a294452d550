import { dayText } from '@/services/utils/dates'
import { daysAfter, today } from '@/ui/calendar/dayRange'

type Day = string | null | undefined

/** A trip that runs or is about to start keeps its own first day, though none so early can be chosen for a new one. */
export const firstDayFor = (start: Day, end: Day) => {
  const day = dayText(start)
  return day && day < daysAfter(today(), 2) && dayText(end) >= today() ? day : undefined
}
