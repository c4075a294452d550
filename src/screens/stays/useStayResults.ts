import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useIsOpen } from '@/platform/useIsOpen'
import { ExploreService } from '@/services/api/ExploreService'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest, HotelSortField } from '@/services/records/hotels'
import { storeHotelCounts, storeSessionId } from '@/services/store/bookingSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setMapFilters, setSearchRequestDtoAction, updateSortBy } from '@/services/store/staysSlice'
import { showFailure } from '@/services/utils/failure'

import { nextPageOf, searchOf } from './stayResults'

type Order = Pick<HotelSearchRequest, 'sortBy' | 'sortOrder'>

/** The results of a search as the person has brought them on: more pages, and another order. */
export const useStayResults = (given: HotelSearchRequest | undefined) => {
  const dispatch = useAppDispatch()
  const isOpen = useIsOpen()
  const { getCityHotelsV2, hotelsResult, selectedFilters, setSelectedFilters } = useExploreContext()
  const isNewSearch = useAppSelector(({ stays }) => stays.shouldFiltersReset)
  const { searchSessionId = '', records = 0 } = hotelsResult

  const [search, setSearch] = useState<HotelSearchRequest>(() => searchOf(given ?? {}))
  const [order, setOrder] = useState<Order>({})
  const [isSorting, setSorting] = useState(false)
  const [paging, setPaging] = useState<'idle' | 'running' | 'failed'>('idle')
  // Scroll events come faster than the screen is drawn anew.
  const isPaging = useRef(false)
  const request: HotelSearchRequest = { ...search, ...order }

  useEffect(() => {
    if (!isNewSearch) return
    setSelectedFilters({})
    dispatch(setMapFilters({}))
    dispatch(updateSortBy({ id: 1, sortBy: '', order: '' }))
  }, [dispatch, isNewSearch, setSelectedFilters])

  // Another search for the screen that stands; what a save or a hotel brings back is none.
  const [taken, setTaken] = useState(given)
  if (taken !== given) {
    setTaken(given)
    if (given) setSearch(searchOf(given))
    setOrder({})
    setPaging('idle')
  }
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

  // A search may bring filters of its own, which hold until others are chosen.
  const filter = Object.keys(selectedFilters).length ? selectedFilters : search.filter

  const loadMore = async () => {
    const page = nextPageOf(hotelsResult)
    if (isPaging.current || page === undefined) return
    isPaging.current = true
    setPaging('running')
    try {
      await getCityHotelsV2({ ...request, page, filter, RequestType: 'PAGE' }, searchSessionId)
      setPaging('idle')
    } catch (error) {
      setPaging('failed')
      if (isOpen()) showFailure(error)
    }
    isPaging.current = false
  }

  /** Answers whether the hotels stand in the new order. */
  const sort = async (field: string | undefined, direction: string | undefined) => {
    const next: Order =
      field && field !== 'preferred'
        ? { sortBy: field as HotelSortField, sortOrder: direction as Order['sortOrder'] }
        : {}
    const before = order
    setOrder(next)
    setSorting(true)
    try {
      await getCityHotelsV2({ ...search, ...next, page: 0, filter, RequestType: 'SORT' }, searchSessionId)
      setPaging('idle')
      return true
    } catch (error) {
      setOrder(before)
      if (isOpen()) showFailure(error)
      return false
    } finally {
      setSorting(false)
    }
  }

  return { request, search, filter, paging, loadMore, sort, isSorting }
}
