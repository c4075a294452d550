import { useEffect, useRef } from 'react'

import { getEntityId } from '@/screens/trip-plan'
import type { FlightRevalidateResult } from '@/services/records/flights'
import type { FlightEntity } from '@/services/records/trips'
import { useAppStore } from '@/services/store/hooks'

import { tellNewPrice } from '../tellFlightChange'

/** Says once when a flight has changed its price since it was saved to the group plan that is being booked. */
export const useTellNewPlanPrice = (flight: FlightRevalidateResult | undefined, position = 1) => {
  const { getState } = useAppStore()
  const isTold = useRef(false)

  useEffect(() => {
    const { isBulkBookingActive, bookingData } = getState().bulkBooking
    if (!flight || isTold.current || !isBulkBookingActive) return
    isTold.current = true
    const saved = bookingData[position - 1]?.EntityInfo as Partial<FlightEntity> | undefined
    const isSame =
      getEntityId(flight, 'flight') === getEntityId(saved ?? {}, 'flight') &&
      // Another cabin has a price of its own.
      flight.flightsOptions.cabinType === saved?.flightsOptions?.cabinType
    if (isSame) tellNewPrice(saved.pricingInfo?.farePerPerson, flight.pricingInfo.farePerPerson, ' per person')
  }, [flight, getState, position])
}
