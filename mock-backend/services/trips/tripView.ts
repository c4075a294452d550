import type { Trip } from '@/services/records/trips'

import type { Backend } from '../../frame'
import { circleOf } from '../social/circles'
import { profileOf } from '../social/profiles'
import { statusOf } from './status'
import type { StoredTrip } from './store'
import { travellersOf } from './travellers'

/** Travellers who are going, including the planner. */
export const goingOf = (backend: Backend, trip: StoredTrip): string[] => [
  ...(trip.setting?.IsOwnerGoing ? [trip.plannerId] : []),
  ...travellersOf(backend, trip).flatMap(({ userId, isGoing }) => (userId && isGoing ? [userId] : [])),
]

export const tripView = (backend: Backend, trip: StoredTrip): Trip => {
  const planner = profileOf(backend, trip.plannerId)
  const circle = trip.circleId ? circleOf(backend, trip.circleId) : undefined
  return {
    id: trip.id,
    name: trip.name,
    image: trip.image || null,
    code: `T-${trip.id.slice(0, 12).toUpperCase()}`,
    status: statusOf(backend, trip),
    planner: {
      plannerId: trip.plannerId,
      profileInfo: {
        profileName: planner?.firstName ?? '',
        profileLastName: planner?.lastName ?? '',
        profilePhoto: planner?.avatarUrl ?? '',
      },
    },
    circleId: circle?.Id ?? null,
    circleName: circle?.Name ?? null,
    circlePhoto: circle?.ImageUrl || null,
    location: trip.location,
    startDate: trip.startDate,
    endDate: trip.endDate,
    themeId: trip.themeId,
    ...(trip.setting && { setting: trip.setting }),
    numberOfTravellersGoing: goingOf(backend, trip).length,
    inviteSentToCircleAt: circle ? trip.inviteSentToCircleAt : null,
    lastGroupPlanReadySentOn: trip.lastGroupPlanReadySentOn,
  }
}

/** Upcoming trips by date, then those without dates, newest first, then past ones. */
export const bySoonest = (backend: Backend) => {
  const places = new Map<string, number>()
  const place = (trip: StoredTrip) => {
    const known = places.get(trip.id) ?? (statusOf(backend, trip) === 'Past' ? 2 : trip.startDate ? 0 : 1)
    places.set(trip.id, known)
    return known
  }
  return (one: StoredTrip, other: StoredTrip) => {
    const order = place(one) - place(other)
    if (order) return order
    return place(one) === 0
      ? (one.startDate ?? '').localeCompare(other.startDate ?? '')
      : (other.startDate ?? other.createdAt).localeCompare(one.startDate ?? one.createdAt)
  }
}
