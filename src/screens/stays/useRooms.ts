import { useEffect, useState } from 'react'

import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelRoomOffer } from '@/services/records/hotels'

/** Loads a hotel's room packages; undefined `sessionId` waits. */
export const useRooms = (hotelId: number, sessionId: string | undefined) => {
  const { getHotelPackages } = useExploreContext()
  const [offers, setOffers] = useState<HotelRoomOffer[]>()
  const [failure, setFailure] = useState<unknown>()
  const [attempt, setAttempt] = useState(1)

  useEffect(() => {
    if (sessionId === undefined) return
    let isCurrent = true
    const load = async () => {
      try {
        const found = await getHotelPackages(hotelId, sessionId)
        if (isCurrent) setOffers(found)
      } catch (error) {
        console.warn('Loading the room packages failed:', error)
        if (isCurrent) setFailure(error)
      }
    }
    void load()
    return () => {
      isCurrent = false
    }
  }, [attempt, getHotelPackages, hotelId, sessionId])

  const retry = () => {
    setFailure(undefined)
    setAttempt(attempt + 1)
  }
  return { offers, failure, retry }
}
