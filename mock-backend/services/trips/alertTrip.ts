/*
 * Wraps notify for events about a trip, so that callers give just the kind, the recipients, the
 * sender and optional extra data. The title, image and entity id come from the stored trip.
 */
import type { UserNotificationData } from '@/services/records/social'

import type { Backend } from '../../frame'
import { type NotificationKind, notify } from '../social/notify'
import type { StoredTrip } from './store'

interface TripAlert {
  type: NotificationKind
  /** User ids. */
  to: string[]
  by: string
  /**
   * Spread after TripId, so a TripId given here would replace the trip's own id.
   */
  data?: UserNotificationData
}

/** Notifies users about a trip; the notification opens it. */
export const alertTrip = (backend: Backend, trip: StoredTrip, { type, to, by, data }: TripAlert) =>
  notify(backend, {
    type,
    to,
    by,
    title: trip.name,
    imageUrl: trip.image,
    entityId: trip.id,
    data: { TripId: trip.id, ...data },
  })
