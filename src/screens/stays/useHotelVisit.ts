import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useIsOpen } from '@/platform/useIsOpen'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { lowestPackagePrice } from '@/services/utils/stayPrices'

/** Loads a hotel for the days and rooms of a search: first what it says of itself, then what its rooms cost. */
export const useHotelVisit = (hotelId: number, request: HotelSearchRequest | undefined) => {
  const { getHotelDetailsV2, getHotelPackages, hotelDetails, hotelsPackages } = useExploreContext()
  const isOpen = useIsOpen()
  // The context's own flags also tell of other loads, for which this page needn't go.
  const [step, setStep] = useState<'hotel' | 'rooms' | 'done'>('hotel')
  const [failure, setFailure] = useState<unknown>()
  const [knowsRooms, setKnowsRooms] = useState(false)
  const detail = step === 'hotel' ? undefined : hotelDetails[hotelId]
  const offers = knowsRooms ? (hotelsPackages[hotelId] ?? []) : []
  const lowest = lowestPackagePrice(offers)

  const loadHotel = useEffectEvent(async () => {
    try {
      await getHotelDetailsV2(hotelId, request)
      setStep('rooms')
    } catch (error) {
      console.warn('Error getting a hotel:', error)
      if (isOpen()) showAlert('Error', 'Failed to fetch hotel details')
      setFailure(error)
      setStep('done')
    }
  })
  const [attempt, setAttempt] = useState(1)
  useEffect(() => {
    loadHotel()
  }, [attempt, hotelId])
  const retry = () => {
    setStep('hotel')
    setAttempt(attempt + 1)
  }

  const loadRooms = useEffectEvent(async () => {
    try {
      if (detail?.TrSessionId) {
        await getHotelPackages(hotelId, detail.TrSessionId)
        setKnowsRooms(true)
      }
    } catch (error) {
      // The price of the search stands until a room is chosen.
      console.warn('Error getting the rooms of a hotel:', error)
    }
    setStep('done')
  })
  useEffect(() => {
    if (step === 'rooms') loadRooms()
  }, [step])

  return { detail, isLoading: step !== 'done', failure, retry, lowestPrice: Number.isFinite(lowest) ? lowest : 0 }
}
