import { MINUTE } from '@/services/utils/durations'
import { counted } from '@/services/utils/texts'

const clocks = new Map<string, Intl.DateTimeFormat>()

const clockOf = (zone: string) => {
  const known = clocks.get(zone)
  if (known) return known
  const clock = new Intl.DateTimeFormat('sv-SE', {
    timeZone: zone,
    dateStyle: 'short',
    timeStyle: 'medium',
  })
  clocks.set(zone, clock)
  return clock
}

/** Local date and time of a place: "2027-05-07" and "14:05:00". */
export const localTime = (moment: number, zone: string) => {
  const [date = '', time = ''] = clockOf(zone).format(moment).split(' ')
  return { date, time }
}

/** UTC offset of a place at a moment, in milliseconds. */
const aheadOf = (moment: number, zone: string) => {
  const { date, time } = localTime(moment, zone)
  return Date.parse(`${date}T${time}Z`) - moment
}

/** The moment of a local time, given in minutes after midnight. */
export const momentOf = (day: string, minutes: number, zone: string) => {
  const wanted = Date.parse(`${day}T00:00:00Z`) + minutes * MINUTE
  // Near a clock change the first offset may be that of the other side.
  const near = wanted - aheadOf(wanted, zone)
  return wanted - aheadOf(near, zone)
}

/** "1 day 2 hours 5 minutes" */
export const inWords = (minutes: number) =>
  [
    { count: Math.floor(minutes / 1440), unit: 'day' },
    { count: Math.floor((minutes % 1440) / 60), unit: 'hour' },
    { count: minutes % 60, unit: 'minute' },
  ]
    .filter(({ count }) => count)
    .map(({ count, unit }) => counted(count, unit))
    .join(' ')
