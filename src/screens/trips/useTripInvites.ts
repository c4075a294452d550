import { useEffect, useState } from 'react'

import { useLazyGetTripInvitesByTimeStampQuery } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { Trip, TripInvite } from '@/services/records/trips'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { newInvitesFrom } from '@/services/utils/newInvitesFrom'

/** 1 ms after the newest invitation; invalid or missing times are ignored. */
export const nextMark = (invites: TripInvite[]) => {
  const times = invites.map(({ CreatedAt }) => Date.parse(CreatedAt)).filter(time => !Number.isNaN(time))
  return times.length > 0 ? new Date(Math.max(...times) + 1).toISOString() : undefined
}

/**
 * Trip invitations that this device hasn't shown yet, requested whenever the trips are focused or change. A response
 * after a blur is dropped without moving the mark, so the next focus requests the same invitations again.
 */
export const useTripInvites = (isInView: boolean, trips: Trip[] | undefined) => {
  const [invites, setInvites] = useState<TripInvite[]>([])
  const [getInvites] = useLazyGetTripInvitesByTimeStampQuery()
  const { updateAuth } = useAuthContext()
  const isEnabled = isInView && Boolean(trips?.length)

  useEffect(() => {
    if (!isEnabled) return
    let isCurrent = true
    const loadTripInvites = async () => {
      const mark = newInvitesFrom(await WenlowUserSettings.getLastTripInvitesSeen())
      const { data: fresh = [] } = await getInvites(encodeURIComponent(mark))
      if (!isCurrent || fresh.length === 0) return
      const isFresh = (invite: TripInvite) => fresh.some(({ TripId }) => TripId === invite.TripId)
      setInvites(shown => [...fresh, ...shown.filter(invite => !isFresh(invite))])
      updateAuth({ isNewAlerts: true })
      const newMark = nextMark(fresh)
      if (newMark) await WenlowUserSettings.setLastTripInvitesSeen(newMark)
    }
    loadTripInvites().catch(error => console.warn('Trip invitations could not be loaded.', error))
    return () => {
      isCurrent = false
    }
  }, [isEnabled, trips, getInvites, updateAuth])

  return { invites, forgetInvites: () => setInvites([]) }
}
