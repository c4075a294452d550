import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { lowestPackagePrice } from '@/services/utils/stayPrices'

import { useRooms } from './useRooms'

/**
 * Loads a hotel's details and then its packages. The state is local to the page, as another page can show the same hotel
 * for other dates.
 */
export const useHotelData = (hotelId: number, request: HotelSearchRequest | undefined) => {
  const { getHotelDetailsV2, knownHotel } = useExploreContext()
  const isOpen = useScreenActiveCheck()
  const [cached] = useState(() => knownHotel(hotelId, request))
  const [detail, setDetail] = useState(cached?.detail)
  const [failure, setFailure] = useState<unknown>()
  // The packages request needs the details' session id.
  const rooms = useRooms(hotelId, detail?.TrSessionId || undefined)
  const offers = rooms.offers ?? cached?.offers
  const lowest = lowestPackagePrice(offers ?? [])

  const load = useEffectEvent(async () => {
    try {
      setDetail(await getHotelDetailsV2(hotelId, request))
    } catch (error) {
      console.warn('Loading the hotel details failed:', error)
      if (isOpen()) showAlert('Error', 'Failed to fetch hotel details')
      // Cached details stay on the page.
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
    /** 0 when unknown. */
    lowestPrice: Number.isFinite(lowest) ? lowest : 0,
    isPriced: Boolean(offers ?? rooms.failure ?? !detail?.TrSessionId),
  }
}
