import { convertTimeStringTo12HourFormat } from '@/services/utils/dates'

/** "14:05:00" → "02:05 PM" */
export const clockText = (time: string | undefined) => {
  const text = convertTimeStringTo12HourFormat(time)
  return text && text.padStart(8, '0')
}

/** How an airline marks a landing on another day: "+1", and "-1" where the date line turns the calendar back. */
export const dayOffsetText = (days: number | undefined) => (days ? `${days > 0 ? '+' : ''}${days}` : '')
