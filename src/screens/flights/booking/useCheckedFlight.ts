import { useEffect, useEffectEvent, useRef } from 'react'

import { loadPassengers } from '@/screens/trip-plan'
import { useRevalidateFlightsMutation } from '@/services/api/wenlowApi'
import type { FlightRevalidateRequest } from '@/services/records/flights'
import { useAppSelector } from '@/services/store/hooks'

/** The newest check of the chosen flights. All screens share it, whoever has asked for it. */
export const useCheckedFlight = () => {
  const [check, { data, error, isLoading }] = useRevalidateFlightsMutation({ fixedCacheKey: 'revalidated' })
  return { check, data, error, isLoading }
}

/** Brings the plan's flights back after a search on the way: what people looked at there has taken their place. */
export const useCheckAfterSearch = (ofPlan: FlightRevalidateRequest | undefined) => {
  const { check } = useCheckedFlight()
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const wasInPlan = useRef(isInPlan)
  const checkAgain = useEffectEvent(() => {
    if (!ofPlan) return
    loadPassengers(ofPlan.passengersInfo)
    void check(ofPlan)
  })
  useEffect(() => {
    if (isInPlan && !wasInPlan.current) checkAgain()
    wasInPlan.current = isInPlan
  }, [isInPlan])
}

/**
 * The request behind the flights that show: the plan's own while a group plan is booked, else the last search's. Who
 * finds the plan's flights gone may search for others on the way.
 */
export const useFlightRequest = (ofPlan: FlightRevalidateRequest | undefined) => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const searched = useAppSelector(({ flights }) => flights.payload)
  return (isBulkBookingActive && ofPlan) || searched
}
