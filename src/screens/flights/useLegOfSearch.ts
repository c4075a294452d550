import { useEffect, useEffectEvent } from 'react'

import { useSearchFlightsMutation } from '@/services/api/wenlowApi'
import type { FlightSearchRequest } from '@/services/records/flights'
import { updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppStore } from '@/services/store/hooks'

const nothing = {}

/**
 * The shared search of a leg. Whatever closes the leg's screen, the app's arrow, a key or the browser, takes the choice
 * back to the leg before, and drops what was found for this one and asked for the next.
 */
export const useLegOfSearch = (leg: number) => {
  const { dispatch, getState } = useAppStore()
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

  // Whatever came of the last request, it is kept.
  return { ...search, askAgain: () => void ask(getState().flights.payload as FlightSearchRequest) }
}
