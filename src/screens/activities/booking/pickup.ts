import type { ActivityLogistics } from '@/services/records/activities'

import { placeText } from '../places'
import {
  type ActivityBookingQuestion,
  ActivityTransitModeMapPickupTypes,
  ActivityTransitModePickupTypes,
  type TransferMode,
  type TransitMode,
} from './bookingQuestions'

type Point = { label: string; value: string }

/** One of the ways to say where: a point of the supplier's list, a typed address, or a word for itself. */
export type PickupChoice = { label: string; value: string; points?: Point[]; isTyped?: boolean }

export const MEET = 'MEET_AT_DEPARTURE_POINT'
export const LATER = 'CONTACT_SUPPLIER_LATER'
export const CUSTOM = 'CUSTOM_PICKUP_POINT'

const addressLabels: Partial<Record<string, [typed: string, hotel: string]>> = {
  TRANSFER_ARRIVAL_DROP_OFF: ['Dropoff address', 'Hotel dropoff'],
  TRANSFER_DEPARTURE_PICKUP: ['Pickup address', ActivityTransitModePickupTypes.HOTEL.label],
}

/** The kind of place that a question is about, when the group travels by `mode`. */
export const transitModeOf = ({ id }: ActivityBookingQuestion, mode?: TransferMode): TransitMode | undefined => {
  if (addressLabels[id]) return 'HOTEL'
  return id === 'PICKUP_POINT' && mode !== 'OTHER' ? mode : undefined
}

const pointOf = ({ location }: { location: { reference: string } }): Point => ({
  label: placeText(location),
  value: location.reference,
})

/**
 * The ways to answer a question for a place. None when the product offers none: then nobody can be asked. The first
 * typed address is the one that stands open.
 */
export const pickupChoicesOf = (
  question: ActivityBookingQuestion,
  logistics: ActivityLogistics | undefined,
  transitMode: TransitMode | undefined,
): PickupChoice[] => {
  const pickup = logistics?.travelerPickup
  const locations = pickup?.locations ?? []
  const isSpecial = ({ pickupType, location }: (typeof locations)[number]) =>
    pickupType === 'OTHER' && [MEET, LATER].includes(location.reference)
  const type = transitMode && ActivityTransitModeMapPickupTypes[transitMode]
  const points = locations.filter(one => !isSpecial(one))
  const own = points.filter(({ pickupType }) => pickupType === type).map(pointOf)
  const others = points.filter(({ pickupType }) => pickupType !== type).map(pointOf)
  const typed = (label: string) => ({ label, value: CUSTOM, isTyped: true })

  const addressLabel = addressLabels[question.id]
  if (addressLabel) {
    const [typedLabel, hotelLabel] = addressLabel
    const hotels = { label: hotelLabel, value: 'HOTEL', points: own }
    return own.length ? [typed(typedLabel), hotels] : [typed(typedLabel)]
  }
  if (transitMode) {
    const choice = ActivityTransitModePickupTypes[transitMode]
    if (others.length) return [typed(choice.label)]
    if (own.length) return [{ ...choice, points: own }]
    return pickup?.allowCustomTravelerPickup ? [typed(choice.label)] : []
  }

  const special = (reference: string) =>
    locations.find(one => isSpecial(one) && one.location.reference === reference)?.location
  const meeting = special(MEET)
  const starts = logistics?.start.filter(({ location }) => location.name || location.address).map(pointOf)
  return [
    ...(others.length ? [{ label: "I'd like to be picked up at", value: CUSTOM, points: others }] : []),
    ...(meeting ? [{ label: meeting.name, value: MEET, points: starts }] : []),
    ...(special(LATER) ? [{ label: 'I will decide later', value: LATER }] : []),
  ]
}
