import { formatCalendarDate } from '@/services/utils/dates'

/** "Mar 5 - Mar 9, 2027", or one day with its year. */
export const dateRangeText = (from: string | null | undefined, to?: string | null) => {
  const last = formatCalendarDate(to, 'MMM d, yyyy')
  const first = formatCalendarDate(from, last ? 'MMM d' : 'MMM d, yyyy')
  return first && last ? `${first} - ${last}` : first
}
