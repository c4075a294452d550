import { DAY } from '@/services/utils/durations'

/** Sample dates are relative to the day on which the data is created. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY)
