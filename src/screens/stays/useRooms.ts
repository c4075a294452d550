import { useEffect, useEffectEvent, useState } from 'react'

import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelRoomOffer, HotelSearchRequest } from '@/services/records/hotels'
import { isOutcomeUnknown } from '@/services/utils/failure'

type Rooms = { offers: HotelRoomOffer[]; sessionId: string }

/**
 * Loads a hotel's room packages; undefined `sessionId` waits. With `renewFor`, a refused session is replaced by a new one
 * for the same stay, since the supplier's sessions expire while a page is open.
 */
export const useRooms = (hotelId: number, sessionId: string | undefined, renewFor?: HotelSearchRequest) => {
  const { getHotelDetailsV2, getHotelPackages } = useExploreContext()
  const [rooms, setRooms] = useState<Rooms>()
  const [failure, setFailure] = useState<unknown>()
  const [attempt, setAttempt] = useState(1)

  const loadWith = async (id: string): Promise<Rooms> => ({
    offers: await getHotelPackages(hotelId, id),
    sessionId: id,
  })
  const loadRooms = useEffectEvent(async (id: string) => {
    try {
      return await loadWith(id)
    } catch (error) {
      if (!renewFor || isOutcomeUnknown(error)) throw error
      return loadWith((await getHotelDetailsV2(hotelId, renewFor)).TrSessionId)
    }
  })

  useEffect(() => {
    if (sessionId === undefined) return
    let isCurrent = true
    const load = async () => {
      try {
        const found = await loadRooms(sessionId)
        if (isCurrent) setRooms(found)
      } catch (error) {
        console.warn('Loading the room packages failed:', error)
        if (isCurrent) setFailure(error)
      }
    }
    void load()
    return () => {
      isCurrent = false
    }
  }, [attempt, hotelId, sessionId])

  const retry = () => {
    setFailure(undefined)
    setAttempt(attempt + 1)
  }
  return { ...rooms, failure, retry }
}
