import { DAY } from '@/services/utils/durations'

/** Sample data keeps its distance from the day on which it is made. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY)
