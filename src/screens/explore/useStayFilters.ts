import { useEffect, useEffectEvent, useState } from 'react'

import { goBack } from '@/platform/navigation'
import { useScreenBlur } from '@/platform/useScreenBlur'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { setMapFilters, setPriceRange, setShouldFiltersReset } from '@/services/store/staysSlice'
import { setTags } from '@/services/store/tripsSlice'
import { getNumberOfNights } from '@/services/utils/dates'
import { useLatestRequest } from '@/ui/forms/useAction'

import {
  choicesOf,
  clearedChoices,
  countChoices,
  filterOf,
  priceScaleOf,
  resultsLabel,
  type StayFilterChoices,
} from './stayFilters'

/** State of the stay filters and the request that applies them. */
export const useStayFilters = (searchRequest: HotelSearchRequest | undefined) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const { hotelsResult, selectedFilters, getCityHotelsV2, getHotelsMapV2, dropSearch } = useExploreContext()
  const { run, isRunning } = useLatestRequest()
  const nights = Math.max(1, getNumberOfNights(searchRequest?.CheckInDate, searchRequest?.CheckOutDate))
  const { Filters: facets } = hotelsResult
  const scale = priceScaleOf(facets?.priceRangeFilter, nights)

  const appliedAmenities = () => store.getState().trips.tripsSearchParams.filter.facilitisFilter
  const [choices, setChoices] = useState<StayFilterChoices>(() =>
    // The flag may also come from a later search on top of these results.
    store.getState().stays.shouldFiltersReset && !Object.keys(selectedFilters).length
      ? clearedChoices(scale)
      : choicesOf(selectedFilters, selectedFilters.facilitisFilter ?? appliedAmenities(), nights),
  )
  // Used as key: the price fields keep their text in local state, which "Clear all" resets.
  const [clearCount, setClearCount] = useState(0)

  const storePrice = ({ price }: StayFilterChoices) =>
    dispatch(setPriceRange({ values: [price.minPrice || scale.lowest, price.maxPrice || scale.highest] }))
  const initPriceRange = useEffectEvent(() => {
    const { shouldFiltersReset, filters } = store.getState().stays
    // The slider keeps its position even when the filters were closed without being applied.
    if (shouldFiltersReset || !filters.priceRange.values.some(Boolean)) storePrice(choices)
    dispatch(setShouldFiltersReset(false))
  })
  useEffect(() => initPriceRange(), [])

  const change = (fields: Partial<StayFilterChoices>) => setChoices(before => ({ ...before, ...fields }))
  const count = countChoices(choices, scale)

  const clearAllFilters = () => {
    const cleared = clearedChoices(scale)
    setChoices(cleared)
    storePrice(cleared)
    setClearCount(clearCount + 1)
  }

  const handleShowResultsV2 = () => {
    const filter = filterOf(choices, { facets, nights, hadAmenities: appliedAmenities().length > 0 })
    const request = { ...searchRequest, RequestType: 'FILTER', filter, page: 0 } as const
    const { searchSessionId = '' } = hotelsResult
    void run(() => getCityHotelsV2(request, searchSessionId), {
      onDone: () => {
        // Stored after the response, so that a failed filter isn't shown as applied.
        if (filter.facilitisFilter) dispatch(setTags(filter.facilitisFilter.map(String)))
        dispatch(setMapFilters(filter))
        getHotelsMapV2(searchSessionId, request).catch((error: unknown) => console.warn('Map search failed:', error))
        goBack()
      },
    })
  }
  // Cancels the request when the filters are closed.
  const cancelRequest = () => {
    if (isRunning) dropSearch()
  }
  useScreenBlur(cancelRequest)

  return {
    choices,
    change,
    /** Number of choices that restrict the search. */
    count,
    scale,
    facets,
    isRunning,
    clearCount,
    clearAllFilters,
    handleShowResultsV2,
    label: resultsLabel(choices, scale, hotelsResult),
  }
}
