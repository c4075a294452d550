import type { CircleTrip } from '@/services/records/social'

import type { Backend } from '../../frame'
import { statusOf } from '../trips/status'
import { tripsOf } from '../trips/store'
import { travellersOf } from '../trips/travellers'
import { bySoonest } from '../trips/tripView'
import { settingsOf } from './notify'

/**
 * Upcoming trips to which circles are invited, as a member sees them. The next one comes last, since the app shows the
 * last.
 */
export const activeTripsFor = (backend: Backend, viewerId: string) => {
  const seenAt = settingsOf(backend.db)[viewerId]?.AlertsSeenAt ?? ''
  const ahead = Object.values(tripsOf(backend.db))
    .filter(trip => trip.circleId && trip.inviteSentToCircleAt && statusOf(backend, trip) !== 'Past')
    .sort(bySoonest(backend))
    .reverse()
  return (circleId: string): CircleTrip[] =>
    ahead.flatMap(trip => {
      if (trip.circleId !== circleId) return []
      const invitation = travellersOf(backend, trip).find(one => one.userId === viewerId)
      if (!invitation && trip.plannerId !== viewerId) return []
      return {
        name: trip.name,
        tripImage: trip.image,
        unseen: invitation !== undefined && invitation.invitedAt > seenAt,
      }
    })
}
