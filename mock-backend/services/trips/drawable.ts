import type { EntityType } from '@/services/records/trips'
import { DAY } from '@/services/utils/durations'

import { isoDay } from '../hotels/stay'
import { activityOffer, carOffer, type Days, flightOffer, stayOffer } from './sampleOffers'

/** Sample offers, to compare the types of saved ones with, and texts that only some offers have. */
const samples: Record<EntityType, (days: Days) => object[]> = {
  stays: days => [stayOffer(700101, days)],
  flight: days => [
    flightOffer('SFO', 'CUN', days),
    { flightsOptions: { legs: [{ selectedFlights: [{ legs: [{ originDetails: { layoverDescription: '' } }] }] }] } },
  ],
  activity: days => [activityOffer('Kayak Tour', 'Tulum', days), { duration: { unstructuredDuration: '' } }],
  car: days => [carOffer('IFAR', 'CUN', days)],
}

const isNested = (value: unknown): value is object => typeof value === 'object' && value !== null

const isWord = (value: unknown) => value !== null && value !== undefined && !isNested(value)

/** Path of a value: "/Operator/Name", or "/Rates//Price" for any entry of a list. */
const placesOf = (value: unknown, isMeant: (part: unknown) => boolean, place = ''): string[] => {
  const parts = isNested(value) ? Object.entries(value) : []
  const within = parts.flatMap(([name, part]) =>
    placesOf(part, isMeant, `${place}/${Array.isArray(value) ? '' : name}`),
  )
  return isMeant(value) ? [place, ...within] : within
}

const wordPlaces = new Map<EntityType, Set<string>>()

const wordPlacesOf = (type: EntityType) => {
  const known = wordPlaces.get(type)
  if (known) return known
  const days = { from: isoDay(Date.now() + 30 * DAY), to: isoDay(Date.now() + 34 * DAY) }
  const found = new Set(samples[type](days).flatMap(sample => placesOf(sample, isWord)))
  wordPlaces.set(type, found)
  return found
}

/**
 * Whether the types of a saved offer are right. All travellers see it, and a list in the place of a text would crash
 * their screens.
 */
export const isDrawable = (type: EntityType, offer: unknown) => {
  const words = wordPlacesOf(type)
  return !placesOf(offer, isNested).some(place => words.has(place))
}
