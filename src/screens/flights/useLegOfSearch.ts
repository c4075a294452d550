import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useSearchFlightsMutation } from '@/services/api/wenlowApi'
import type { FlightSearchRequest } from '@/services/records/flights'
import { resetAllFilters, setAirlines } from '@/services/store/flightFilterSlice'
import { restoreFlightSearch, updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'

import { requestOfLeg } from './flightLegs'

const NO_RESULT = {}

type SavedState = { requestId?: string; flights: RootState['flights'] }

/**
 * Shared search result of a leg. However its screen is closed, the leg counter steps back, and the results of this leg
 * and the next are reset.
 */
export const useLegOfSearch = (leg: number) => {
  const { dispatch, getState } = useAppStore()
  const isFocused = useIsFocused()
  const [sendSearch, search] = useSearchFlightsMutation({ fixedCacheKey: String(leg) })
  const [, next] = useSearchFlightsMutation({ fixedCacheKey: String(leg + 1), selectFromResult: () => NO_RESULT })

  const stepBack = useEffectEvent(() => {
    // Several screens may unmount at once.
    const value = Math.min(leg - 1, getState().flights.nextFlight)
    dispatch(updateFlightsByField({ field: 'nextFlight', value }))
    search.reset()
    next.reset()
  })
  useEffect(() => () => stepBack(), [])

  // A search on a screen above replaces the shared state; this screen restores its own on focus.
  const request = useAppSelector(({ flights }) => requestOfLeg(flights, leg))
  const ownRequest = useRef(request)
  useEffect(() => {
    if (isFocused && request) ownRequest.current = request
  }, [isFocused, request])
  const saved = useRef<SavedState>(undefined)
  const saveState = useEffectEvent(() => {
    saved.current = { requestId: search.requestId, flights: getState().flights }
  })
  const restoreState = useEffectEvent(async () => {
    if (!saved.current) return
    const { requestId, flights } = saved.current
    const { tripType, oneWay, roundTrip, multiCity, passengerInfo, maxFlight } = flights
    dispatch(restoreFlightSearch({ tripType, oneWay, roundTrip, multiCity, passengerInfo }))
    if (!ownRequest.current || requestId === search.requestId) return
    dispatch(restoreFlightSearch({ maxFlight, nextFlight: leg, payload: ownRequest.current }))
    dispatch(resetAllFilters())
    const { data } = await sendSearch(ownRequest.current as FlightSearchRequest)
    if (data) dispatch(setAirlines(data.filters.airlinesWithLowestPrice[0]))
  })
  useEffect(() => {
    if (!isFocused) return
    void restoreState()
    return () => saveState()
  }, [isFocused])

  // `payload` holds the last request, also after a failure.
  return { ...search, retry: () => void sendSearch(getState().flights.payload as FlightSearchRequest) }
}
