import { useEffect, useRef } from 'react'

import { getEntityId } from '@/screens/trip-plan'
import type { FlightRevalidateResult } from '@/services/records/flights'
import type { FlightEntity } from '@/services/records/trips'
import { useAppStore } from '@/services/store/hooks'

import { showPriceChange } from '../flightAlerts'

/** Shows an alert once if the fare has changed since the flight was saved to the group plan. */
export const usePlanPriceAlert = (flight: FlightRevalidateResult | undefined, position = 1) => {
  const { getState } = useAppStore()
  const isShown = useRef(false)

  useEffect(() => {
    const { isBulkBookingActive, bookingData } = getState().bulkBooking
    if (!flight || isShown.current || !isBulkBookingActive) return
    isShown.current = true
    const saved = bookingData[position - 1]?.EntityInfo as Partial<FlightEntity> | undefined
    const isSame =
      getEntityId(flight, 'flight') === getEntityId(saved ?? {}, 'flight') &&
      // Fares of different cabins are not comparable.
      flight.flightsOptions.cabinType === saved?.flightsOptions?.cabinType
    if (isSame) showPriceChange(saved.pricingInfo?.farePerPerson, flight.pricingInfo.farePerPerson, ' per person')
  }, [flight, getState, position])
}
