import type { ActivityLogistics } from '@/services/records/activities'

import { type KnownPlace, placeText } from '../places'
import {
  type ActivityBookingQuestion,
  ActivityTransitModeMapPickupTypes,
  ActivityTransitModePickupTypes,
  type TransferMode,
  type TransitMode,
} from './bookingQuestions'

type Point = { label: string; value: string }

export type PickupChoice = { label: string; value: string; points?: Point[]; isTyped?: boolean }

export const MEET = 'MEET_AT_DEPARTURE_POINT'
export const LATER = 'CONTACT_SUPPLIER_LATER'
export const CUSTOM = 'CUSTOM_PICKUP_POINT'

const ADDRESS_QUESTIONS = ['TRANSFER_ARRIVAL_DROP_OFF', 'TRANSFER_DEPARTURE_PICKUP']

export const transitModeOf = ({ id }: ActivityBookingQuestion, mode?: TransferMode): TransitMode | undefined => {
  if (ADDRESS_QUESTIONS.includes(id)) return 'HOTEL'
  return id === 'PICKUP_POINT' && mode !== 'OTHER' ? mode : undefined
}

/** Places without a reference or a text can't be chosen. */
const pointsOf = (places: { location: KnownPlace }[]): Point[] =>
  places.flatMap(({ location }) => {
    const label = placeText(location)
    return location.reference && label ? [{ label, value: location.reference }] : []
  })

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
  const places = locations.filter(one => !isSpecial(one))
  const others = pointsOf(places.filter(({ pickupType }) => pickupType !== type))

  if (transitMode) {
    const choice = ActivityTransitModePickupTypes[transitMode]
    const typed = { ...choice, isTyped: true }
    if (ADDRESS_QUESTIONS.includes(question.id) || others.length) return [typed]
    const points = pointsOf(places)
    if (points.length) return [{ ...choice, points }]
    return pickup?.allowCustomTravelerPickup ? [typed] : []
  }

  const special = (reference: string) =>
    locations.find(one => isSpecial(one) && one.location.reference === reference)?.location
  const meeting = special(MEET)
  return [
    ...(others.length ? [{ label: "I'd like to be picked up at", value: CUSTOM, points: others }] : []),
    ...(meeting ? [{ label: meeting.name, value: MEET, points: pointsOf(logistics?.start ?? []) }] : []),
    ...(special(LATER) ? [{ label: 'I will decide later', value: LATER }] : []),
  ]
}
