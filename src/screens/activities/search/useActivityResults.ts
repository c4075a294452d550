import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { withTimeout } from '@/platform/withTimeout'
import { useGetDestinationsV2Mutation, useGetProductsMutation } from '@/services/api/activitiesApi'
import type { ActivityDestination, ActivityProduct } from '@/services/records/activities'
import {
  setDates,
  setDestination,
  setFacets,
  setFilters,
  setSelectedDestination,
  shouldScrollUp,
} from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { watchSavedAgain } from '@/services/store/localMarks'
import type { RootState } from '@/services/store/store'
import { showFailure } from '@/services/utils/failure'
import { uniqueBy } from '@/services/utils/uniqueBy'
import { usePaging } from '@/ui/explore/usePaging'

import { chooseDestination, destinationRequestOf, narrowed, PAGE, searchBody } from './activitySearch'

type Found = {
  /** Absent if the service finds none. */
  destination?: ActivityDestination
  products: ActivityProduct[]
  /** Entries of all pages, repeated ones included: the next page starts after them. */
  received: number
  total: number
  /** Of the first response: filters would narrow those of later ones. */
  facets: RootState['activities']['facets']
  filters: RootState['activities']['filters']
}

/** After this time the previous list is shown again. */
const FILTER_TIMEOUT_MS = 25_000
const NO_ORDER = 0

export const useActivityResults = (scrollToTop: () => void) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const isOpen = useScreenActiveCheck()
  const filters = useAppSelector(({ activities }) => activities.filters)
  const facet = useAppSelector(({ activities }) => activities.facets.pricing)
  const isReloadWanted = useAppSelector(({ activities }) => activities.shouldScrollUp)
  const [getDestinations] = useGetDestinationsV2Mutation()
  const [getProducts] = useGetProductsMutation()

  // A search on a screen above can change the form's values in the store.
  const [{ destination: place, date }] = useState(() => store.getState().activities)
  const [found, setFound] = useState<Found>()
  const [failure, setFailure] = useState<unknown>()
  const { order: sortId, paging, isLoadingList, loadPage, loadList } = usePaging(NO_ORDER)
  const isLoading = isLoadingList || !(found || failure)
  const { destination, products = [], received = 0, total = 0 } = found ?? {}

  const hasSearch = Boolean(date.from && place.formatted_address)
  const findDestination = async () => {
    if (!hasSearch) return undefined
    const request = destinationRequestOf(place)
    if (!request) throw new Error('The place has no position.')
    return chooseDestination(await getDestinations(request).unwrap())
  }

  const bodyOf = (chosen: Found['filters'], order = sortId, at = destination) =>
    searchBody({ destination: at ?? {}, date, filters: chosen, sortId: order, facet })
  const getPage = async (start: number, body: ReturnType<typeof bodyOf>) => {
    const showSavedAgain = watchSavedAgain()
    const reply = await getProducts({ start, count: PAGE, ...body }).unwrap()
    showSavedAgain(reply.products.map(product => ({ ...product, ID: product.productCode })))
    return reply
  }

  /** Requests the first page with the chosen filters. */
  const search = async (order = sortId, timeoutMs?: number) => {
    const { filters: chosen } = store.getState().activities
    const load = async () => {
      const at = destination ?? (await findDestination())
      return { at, reply: at && (await getPage(1, bodyOf(chosen, order, at))) }
    }
    const outcome = await loadList(order, () => (timeoutMs ? withTimeout({ response: load() }, timeoutMs) : load()))
    if (!outcome) return
    const { response, error } = outcome
    if (response) {
      const { at, reply } = response
      const first = reply?.products ?? []
      setFound({
        destination: at,
        products: first,
        received: first.length,
        total: first.length && (reply?.totalCount ?? 0),
        facets: found?.facets ?? reply?.filters ?? {},
        filters: chosen,
      })
      if (at) dispatch(setSelectedDestination(at))
      else if (hasSearch && isOpen()) showAlert('No destination found')
    } else if (!found) setFailure(error)
    if (error && isOpen()) {
      if (found) showFailure(error)
      else showAlert('Something went wrong')
    }
    requestAnimationFrame(scrollToTop)
  }

  // A search on a screen above may have stored another one.
  const restoreSearch = useEffectEvent(() => {
    dispatch(setDestination(place))
    dispatch(setDates({ date }))
    if (!found || store.getState().activities.facets === found.facets) return
    dispatch(setFacets(found.facets))
    dispatch(setFilters(found.filters))
  })
  useEffect(() => {
    if (isFocused) restoreSearch()
  }, [isFocused, found])

  const begin = useEffectEvent(() => {
    dispatch(shouldScrollUp(false))
    dispatch(setFacets({}))
    void search()
  })
  useEffect(() => begin(), [])

  const reload = useEffectEvent(() => {
    dispatch(shouldScrollUp(false))
    void search(sortId, found && FILTER_TIMEOUT_MS)
  })
  // The flight results share the flag, so only the focused list reacts.
  useEffect(() => {
    if (isReloadWanted && isFocused && !isLoading) reload()
  }, [isFocused, isLoading, isReloadWanted])

  const hasMore = received < total
  const loadMore = async () => {
    if (!found || !hasMore) return
    // `start` counts in the list of the loaded filters; with newer ones the response would skip activities.
    const page = await loadPage(() => getPage(received + 1, bodyOf(found.filters)))
    if (!page?.response) return
    const { products: more = [] } = page.response
    const all = uniqueBy([...products, ...more], ({ productCode }) => productCode)
    // An empty page is the last one, whatever `totalCount` says.
    setFound({
      ...found,
      products: all,
      received: received + more.length,
      total: more.length ? total : all.length,
    })
  }

  // An empty list never calls `onEndReached`.
  const isEmpty = !narrowed(products, filters, facet).length
  const isNextWanted = hasMore && isEmpty && !isLoading && paging === 'idle'
  const loadNext = useEffectEvent(() => void loadMore())
  useEffect(() => {
    if (isNextWanted) loadNext()
  }, [isNextWanted, products])

  return {
    place,
    date,
    destination,
    products,
    total,
    facet,
    shown: narrowed(products, filters, facet),
    hasMore,
    isLoading,
    firstFailure: found ? undefined : failure,
    retry: () => void search(),
    sortId,
    sort: (order: number) => void search(order),
    paging,
    loadMore,
  }
}
