import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { lowestPackagePrice } from '@/services/utils/stayPrices'

import { useRooms } from './useRooms'

/**
 * A hotel for the days and rooms of a search: first what it says of itself, then what its rooms cost. Each page keeps
 * its own, as another one may show the same hotel for other days.
 */
export const useHotelVisit = (hotelId: number, request: HotelSearchRequest | undefined) => {
  const { getHotelDetailsV2, knownHotel } = useExploreContext()
  const isOpen = useScreenActiveCheck()
  const [known] = useState(() => knownHotel(hotelId, request))
  const [detail, setDetail] = useState(known?.detail)
  const [failure, setFailure] = useState<unknown>()
  // Without a session there are no rooms to ask for.
  const rooms = useRooms(hotelId, detail?.TrSessionId || undefined)
  const offers = rooms.offers ?? known?.offers
  const lowest = lowestPackagePrice(offers ?? [])

  const load = useEffectEvent(async () => {
    try {
      setDetail(await getHotelDetailsV2(hotelId, request))
    } catch (error) {
      console.warn('Error getting a hotel:', error)
      if (isOpen()) showAlert('Error', 'Failed to fetch hotel details')
      // Details from an earlier visit stay on the page.
      if (!detail) setFailure(error)
    }
  })
  const [attempt, setAttempt] = useState(1)
  useEffect(() => void load(), [attempt])

  return {
    detail,
    isLoading: !detail && !failure,
    failure,
    retry: () => {
      setFailure(undefined)
      setAttempt(attempt + 1)
    },
    /** 0 when the rooms don't tell. */
    lowestPrice: Number.isFinite(lowest) ? lowest : 0,
    isPriced: Boolean(offers ?? rooms.failure ?? !detail?.TrSessionId),
  }
}
