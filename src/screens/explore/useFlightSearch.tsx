import { useEffect, useRef } from 'react'

import { pushInStack } from '@/platform/navigation'
import { useSearchFlightsMutation, wenlowApi } from '@/services/api/wenlowApi'
import { useProfile } from '@/services/contexts/useProfile'
import { resetAllFilters, setAirlines } from '@/services/store/flightFilterSlice'
import { setDefaultTravelerNames, updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppStore } from '@/services/store/hooks'
import { isNotFound } from '@/services/utils/failure'
import { getOnlyFirstName } from '@/services/utils/texts'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'
import { SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

import { flightSearchRequest } from './flightRequest'

/** Shared cache key under which the results screen reads the first leg's search. */
const FIRST_LEG = '1'

const showNoResults = () =>
  showToast({
    text1: 'No results found in the selected dates. Please modify your search request',
    bottomOffset: 110,
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      textColor: colorPalette.black[900],
      leftIcon: () => <Icon color={colorPalette.error[900]} name="AlertCircle" size={24} />,
    },
  })

/** Sends the flight form's search. The results screen opens at once and shows the progress. */
export const useFlightSearch = () => {
  const { dispatch, getState } = useAppStore()
  const { userProfile } = useProfile()
  const [searchFlights, { reset }] = useSearchFlightsMutation({ fixedCacheKey: FIRST_LEG })
  // The form stays mounted below its results; once it is unmounted, the user has left the search.
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])

  return async () => {
    dispatch(resetAllFilters())
    reset()
    dispatch(
      setDefaultTravelerNames({ firsName: getOnlyFirstName(userProfile.firstName), lastName: userProfile.lastName }),
    )
    const request = flightSearchRequest(getState().flights)
    dispatch(wenlowApi.util.resetApiState())
    pushInStack('ExploreStack', 'ExploreFlights')

    const search = searchFlights(request)
    const { data, error } = await search
    // Only the latest search may write to the store.
    if (getState().wenlowApi.mutations[FIRST_LEG]?.requestId !== search.requestId) return

    dispatch(updateFlightsByField({ field: 'payload', value: request }))
    dispatch(updateFlightsByField({ field: 'maxFlight', value: request.legs.length }))
    dispatch(updateFlightsByField({ field: 'nextFlight', value: 1 }))
    if (data?.flightOptions.length) dispatch(setAirlines(data.filters.airlinesWithLowestPrice[0]))
    // Other failures are shown by the results screen, with a retry.
    else if (isMounted.current && (!error || isNotFound(error))) showNoResults()
  }
}
