import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useSearchFlightsMutation } from '@/services/api/wenlowApi'
import type { FlightSearchRequest } from '@/services/records/flights'
import { resetAllFilters, setAirlines } from '@/services/store/flightFilterSlice'
import { restoreFlightSearch, updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'

const nothing = {}

type Left = { requestId?: string; flights: RootState['flights'] }

/**
 * The shared search of a leg. Whatever closes the leg's screen, the app's arrow, a key or the browser, takes the choice
 * back to the leg before, and drops what was found for this one and asked for the next.
 */
export const useLegOfSearch = (leg: number) => {
  const { dispatch, getState } = useAppStore()
  const isFocused = useIsFocused()
  const [ask, search] = useSearchFlightsMutation({ fixedCacheKey: String(leg) })
  const [, next] = useSearchFlightsMutation({ fixedCacheKey: String(leg + 1), selectFromResult: () => nothing })

  const stepBack = useEffectEvent(() => {
    // Several screens can close at once.
    const value = Math.min(leg - 1, getState().flights.nextFlight)
    dispatch(updateFlightsByField({ field: 'nextFlight', value }))
    search.reset()
    next.reset()
  })
  useEffect(() => () => stepBack(), [])

  // Screens above may search for other flights in the same place: whoever comes back finds their own search there again.
  const request = useAppSelector(({ flights }) => (flights.nextFlight === leg ? flights.payload : undefined))
  const asked = useRef(request)
  useEffect(() => {
    if (isFocused && request) asked.current = request
  }, [isFocused, request])
  const left = useRef<Left>(undefined)
  const leave = useEffectEvent(() => {
    left.current = { requestId: search.requestId, flights: getState().flights }
  })
  const comeBack = useEffectEvent(async () => {
    if (!left.current) return
    const { requestId, flights } = left.current
    const { tripType, oneWay, roundTrip, multiCity, passengerInfo, maxFlight } = flights
    dispatch(restoreFlightSearch({ tripType, oneWay, roundTrip, multiCity, passengerInfo }))
    if (!asked.current || requestId === search.requestId) return
    dispatch(restoreFlightSearch({ maxFlight, nextFlight: leg, payload: asked.current }))
    dispatch(resetAllFilters())
    const { data } = await ask(asked.current as FlightSearchRequest)
    if (data) dispatch(setAirlines(data.filters.airlinesWithLowestPrice[0]))
  })
  useEffect(() => {
    if (!isFocused) return
    void comeBack()
    return () => leave()
  }, [isFocused])

  // Whatever came of the last request, it is kept.
  return { ...search, askAgain: () => void ask(getState().flights.payload as FlightSearchRequest) }
}
