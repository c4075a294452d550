import type { FlightSummary, FlightTraveler } from '@/services/records/flights'
import { TravelerTypes } from '@/services/utils/constants'
import { convertTimeStringTo12HourFormat } from '@/services/utils/dates'
import { getformattedDuration, unbroken } from '@/services/utils/texts'

import { dayOffsetText } from '../flightTexts'

/** "7:10 PM - 9:35 AM +1": a landing on another day says so, as on a boarding pass. */
export const flightHours = ({ firstFlight, lastFlight }: FlightSummary) => {
  const leaves = convertTimeStringTo12HourFormat(firstFlight.departureTime)
  const lands = `${convertTimeStringTo12HourFormat(lastFlight.arrivalTime)} ${dayOffsetText(lastFlight.dateAdujstment)}`
  // Lines break between the times, not within them.
  return `${unbroken(`${leaves} -`)} ${unbroken(lands.trim())}`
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

/** What a traveller is called in the lists that tell infants from children. */
export const travelerTypeOf = ({ Type = TravelerTypes.ADULT }: Partial<Pick<FlightTraveler, 'Type'>>) =>
  Type === TravelerTypes.ADULT ? 'Adult' : Type === TravelerTypes.CHILD ? 'Child' : 'Infant'
