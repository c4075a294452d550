import { convertTimeStringTo12HourFormat } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'

/** "14:05:00" → "02:05 PM" */
export const clockText = (time: string | undefined) => {
  const text = convertTimeStringTo12HourFormat(time)
  return text && text.padStart(8, '0')
}

/** Empty for a flight without a fare. */
export const fareText = (farePerPerson: number) => (farePerPerson > 0 ? formatToDollar(farePerPerson) : '')

const shortUnits = [
  [' day ', 'd '],
  [' days ', 'd '],
  [' hours ', 'h '],
  [' hour ', 'h '],
  [' minutes', 'm'],
  [' minute', 'm'],
] as const

/** "1 day 2 hours 5 minutes" → "1d 2h 5m"; the last unit stays in words unless it is minutes. */
export const formatShortDuration = (duration: string | undefined) =>
  shortUnits.reduce((text, [unit, letter]) => text.replace(unit, letter), duration ?? '')

/** "+1", or "-1" for an arrival on the day before, across the date line. */
export const dayOffsetText = (days: number | undefined) => (days ? `${days > 0 ? '+' : ''}${days}` : '')
