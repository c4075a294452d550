import { dayText } from '@/services/utils/dates'
import { usualFirstDay } from '@/ui/calendar/dayRange'

/** A trip that has begun, or is about to, keeps its own first day, though none so early can be chosen for a new one. */
export const firstDayFor = (start: string | null | undefined) => {
  const day = dayText(start)
  return day && day < usualFirstDay() ? day : undefined
}
