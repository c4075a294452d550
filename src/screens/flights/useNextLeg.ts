import { showAlert } from '@/platform/alert'
import { pushInStack } from '@/platform/navigation'
import { wenlowApi } from '@/services/api/wenlowApi'
import type { FlightSearchRequest } from '@/services/records/flights'
import { setAirlines } from '@/services/store/flightFilterSlice'
import { setNextFlight, updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppStore } from '@/services/store/hooks'
import { isNotFound, showFailure } from '@/services/utils/failure'
import { useLatestRequest } from '@/ui/forms/useAction'

/** Searches the leg after `leg` and opens its results, also empty ones unless `staysWithoutFlights` is set. */
export const useNextLeg = (leg: number) => {
  const { dispatch, getState } = useAppStore()
  const { run } = useLatestRequest()

  return (request: FlightSearchRequest, { staysWithoutFlights = false } = {}) => {
    const next = leg + 1
    const fixedCacheKey = String(next)
    const search = dispatch(wenlowApi.endpoints.searchFlights.initiate(request, { fixedCacheKey }))
    return run(() => search, {
      onDone: ({ data, error }) => {
        // Going back resets the search; its response is ignored.
        if (getState().wenlowApi.mutations[fixedCacheKey]?.requestId !== search.requestId) return
        if (error && !isNotFound(error)) return showFailure(error)

        const hasFlights = Boolean(data?.flightOptions.length)
        dispatch(updateFlightsByField({ field: 'payload', value: request }))
        if (hasFlights) dispatch(setAirlines(data?.filters.airlinesWithLowestPrice[0]))
        if (hasFlights || !staysWithoutFlights) {
          dispatch(setNextFlight())
          pushInStack('ExploreStack', 'ExploreFlights', { nextFlight: next })
        }
        if (!hasFlights) showAlert('Flights Not found', 'No flights found for the selected itinerary')
      },
    })
  }
}
