import { useEffect, useEffectEvent, useRef } from 'react'

import { loadPassengers } from '@/screens/trip-plan'
import { useRevalidateFlightsMutation } from '@/services/api/wenlowApi'
import type { FlightRevalidateRequest } from '@/services/records/flights'
import { useAppSelector } from '@/services/store/hooks'

/** Latest revalidation, shared by all screens through a fixed cache key. */
export const useCheckedFlight = () => {
  const [check, { data, error, isLoading }] = useRevalidateFlightsMutation({ fixedCacheKey: 'revalidated' })
  return { check, data, error, isLoading }
}

/** A search within the plan checkout replaces the shared revalidation, so it is repeated for the plan item. */
export const useRecheckAfterSearch = (planRequest: FlightRevalidateRequest | undefined) => {
  const { check } = useCheckedFlight()
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const wasInPlan = useRef(isInPlan)
  const checkAgain = useEffectEvent(() => {
    if (!planRequest) return
    loadPassengers(planRequest.passengersInfo)
    void check(planRequest)
  })
  useEffect(() => {
    if (isInPlan && !wasInPlan.current) checkAgain()
    wasInPlan.current = isInPlan
  }, [isInPlan])
}

/** Request of the flights shown: the plan item's during a group plan checkout, else the last search's. */
export const useFlightRequest = (planRequest: FlightRevalidateRequest | undefined) => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const searched = useAppSelector(({ flights }) => flights.payload)
  return (isBulkBookingActive && planRequest) || searched
}
