import type { FlightRevalidateResult, FlightSummary, FlightTraveler } from '@/services/records/flights'
import { TravelerTypes } from '@/services/utils/constants'
import { convertTimeStringTo12HourFormat } from '@/services/utils/dates'
import { getformattedDuration, unbroken } from '@/services/utils/texts'

/** "7:10 PM - 9:35 AM", with a line break allowed only between the times. */
export const flightHours = ({ firstFlight, lastFlight }: FlightSummary) =>
  [
    `${convertTimeStringTo12HourFormat(firstFlight.departureTime)} -`,
    convertTimeStringTo12HourFormat(lastFlight.arrivalTime),
  ]
    .map(unbroken)
    .join(' ')

/** The free bags on every leg, which can allow different numbers; undefined if they are unknown. */
export const freeBagsOf = (legs: FlightRevalidateResult['flightsOptions']['legs']) => {
  const known = legs.flatMap(({ selectedFlights: [flight] }) => flight?.baggages ?? [])
  const least = (kind: keyof (typeof known)[number]) => Math.min(...known.map(bags => bags[kind] || 0))
  return known.length
    ? { carryOnInBaggages: least('carryOnInBaggages'), checkedInBaggages: least('checkedInBaggages') }
    : undefined
}

export const stopsText = (stops: number) => (stops > 0 ? `${stops} stop(s)` : 'Direct')

const letters = [
  ['days', 'd'],
  ['day', 'd'],
  ['hours', 'h'],
  ['hour', 'h'],
  ['minutes', 'm'],
  ['minute', 'm'],
] as const

/** "1 day 2 hours 5 minutes" → "1 d 2 h 5 m" */
export const formatElapsedTime = (duration: string | undefined) =>
  letters.reduce((text, [word, letter]) => text.replace(word, letter), duration ?? '')

/** "5 hours 30 minutes" → "5h 30m" */
export const tightDuration = (duration: string | undefined) =>
  getformattedDuration(duration)
    .replace(/\s/g, '')
    .replace(/h(?=\d+m)/, 'h ')

/** For lists that distinguish infants from children. */
export const travelerTypeOf = ({ Type = TravelerTypes.ADULT }: Partial<Pick<FlightTraveler, 'Type'>>) =>
  Type === TravelerTypes.ADULT ? 'Adult' : Type === TravelerTypes.CHILD ? 'Child' : 'Infant'
