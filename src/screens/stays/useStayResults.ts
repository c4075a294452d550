import { useEffect, useEffectEvent, useState } from 'react'

import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { ExploreService } from '@/services/api/ExploreService'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelOrder } from '@/services/contexts/exploreReducer'
import type { HotelSearchRequest, HotelSortField } from '@/services/records/hotels'
import { storeHotelCounts, storeSessionId } from '@/services/store/bookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction, updateSortBy } from '@/services/store/staysSlice'
import { showFailure } from '@/services/utils/failure'
import { usePaging } from '@/ui/explore/usePaging'

import { nextPageOf, searchOf } from './stayResults'

const PREFERRED: HotelOrder = {}

/** Paging and sorting of the stay results. */
export const useStayResults = (given: HotelSearchRequest | undefined) => {
  const dispatch = useAppDispatch()
  const isOpen = useScreenActiveCheck()
  const { getCityHotelsV2, hotelsResult, order: listOrder, selectedFilters } = useExploreContext()
  const { searchSessionId = '', records = 0 } = hotelsResult

  const [search, setSearch] = useState<HotelSearchRequest>(() => searchOf(given ?? {}))
  // The filters screen replaces the results.
  const { order, paging, isLoadingList, loadPage, loadList } = usePaging(PREFERRED, selectedFilters)
  const request: HotelSearchRequest = { ...search, ...(isLoadingList ? order : listOrder) }

  useEffect(() => void dispatch(updateSortBy({ id: 1, sortBy: '', order: '' })), [dispatch])

  useEffect(() => {
    dispatch(setSearchRequestDtoAction(search))
  }, [dispatch, search])

  const readLastSearch = useEffectEvent(async () => {
    if (given) return
    const last = await ExploreService.getRecentSearchedHotelRequest()
    if (last) setSearch(searchOf(last))
  })
  useEffect(() => {
    readLastSearch()
  }, [])

  useEffect(() => {
    dispatch(storeHotelCounts(records))
    dispatch(storeSessionId(searchSessionId))
  }, [dispatch, records, searchSessionId])

  // The search's own filter applies until the user sets filters.
  const filter = Object.keys(selectedFilters).length ? selectedFilters : search.filter

  const getHotels = (body: HotelSearchRequest) => () => getCityHotelsV2({ ...body, filter }, searchSessionId)
  const showError = ({ error }: { error?: unknown } = {}) => {
    if (error && isOpen()) showFailure(error)
  }

  const loadMore = async () => {
    const page = nextPageOf(hotelsResult)
    if (page !== undefined) showError(await loadPage(getHotels({ ...request, page, RequestType: 'PAGE' })))
  }

  /** Resolves to whether the list is sorted. */
  const sort = async (field: string | undefined, direction: string | undefined) => {
    const next =
      field && field !== 'preferred'
        ? { sortBy: field as HotelSortField, sortOrder: direction as HotelOrder['sortOrder'] }
        : PREFERRED
    const outcome = await loadList(next, getHotels({ ...search, ...next, page: 0, RequestType: 'SORT' }))
    showError(outcome)
    return outcome !== undefined && !outcome.error
  }

  return { request, search, filter, paging, loadMore, sort, isSorting: isLoadingList }
}
