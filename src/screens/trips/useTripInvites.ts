import { useEffect, useEffectEvent, useState } from 'react'

import { useLazyGetTripInvitesByTimeStampQuery } from '@/services/api/tripsApi'
import { useAlertsDot } from '@/services/api/useAlertsDot'
import type { Trip, TripInvite } from '@/services/records/trips'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'

/** The moment after the newest invitation. The service may leave its time out. */
export const nextMark = (invites: TripInvite[]) => {
  const times = invites.map(({ CreatedAt }) => Date.parse(CreatedAt)).filter(time => !Number.isNaN(time))
  return times.length > 0 ? new Date(Math.max(...times) + 1).toISOString() : undefined
}

/**
 * Trip invitations that this device hasn't shown yet. It asks whenever the trips come into view or change. A reply for
 * somebody who has left is dropped, so that the next visit asks for the same invitations again.
 */
export const useTripInvites = (isInView: boolean, trips: Trip[] | undefined) => {
  const [invites, setInvites] = useState<TripInvite[]>([])
  const [getInvites] = useLazyGetTripInvitesByTimeStampQuery()
  // Whoever has already seen the invitation among the alerts needs no dot.
  const setAlertsDot = useAlertsDot()
  const lightAlertsDot = useEffectEvent(() => void setAlertsDot())
  const isAsking = isInView && Boolean(trips?.length)

  useEffect(() => {
    if (!isAsking) return
    let isWanted = true
    const loadTripInvites = async () => {
      const mark = newInvitesFrom(await WenlowUserSettings.getLastTripInvitesSeen())
      const { data: sent = [] } = await getInvites(encodeURIComponent(mark))
      // Whoever came to the trip from an alert knows of the invitation.
      const visited = await Promise.all(sent.map(({ TripId }) => WenlowUserSettings.hasVisitedTrip(TripId)))
      const fresh = sent.filter((_invite, index) => !visited[index])
      if (!isWanted || fresh.length === 0) return
      const isFresh = (invite: TripInvite) => fresh.some(({ TripId }) => TripId === invite.TripId)
      setInvites(shown => [...fresh, ...shown.filter(invite => !isFresh(invite))])
      lightAlertsDot()
      const newMark = nextMark(fresh)
      if (newMark) await WenlowUserSettings.setLastTripInvitesSeen(newMark)
    }
    loadTripInvites().catch(error => console.warn('Trip invitations could not be loaded.', error))
    return () => {
      isWanted = false
    }
  }, [isAsking, trips, getInvites])

  return { invites, forgetInvites: () => setInvites([]) }
}
