import { dayText } from '@/services/utils/dates'
import { defaultFirstDay } from '@/ui/calendar/dayRange'

/** A running trip keeps its own first day, which is too early for new trips; "" for the default. */
export const firstDayFor = (start: string | null | undefined) => {
  const day = dayText(start)
  return day < defaultFirstDay() ? day : ''
}
