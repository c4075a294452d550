import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { withTimeout } from '@/platform/withTimeout'
import { useGetDestinationsV2Mutation, useGetProductsMutation } from '@/services/api/activitiesApi'
import type { ActivityDestination, ActivityProduct } from '@/services/records/activities'
import { setFacets, setFilters, setSelectedDestination, shouldScrollUp } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'
import { showFailure } from '@/services/utils/failure'
import { isSame } from '@/services/utils/keepUnchanged'
import { usePaging } from '@/ui/explore/usePaging'

import { chooseDestination, destinationRequestOf, narrowed, PAGE, searchBody } from './activitySearch'

type Found = {
  /** Missing where the service knows none. */
  destination?: ActivityDestination
  products: ActivityProduct[]
  total: number
  /** What filters are chosen among: all that the search has found, not what earlier filters have left. */
  facets: RootState['activities']['facets']
  filters: RootState['activities']['filters']
}

const PATIENCE_MS = 25_000
const NO_ORDER = 0

/** The activities of the search form's place and days, as far as people have brought them on. */
export const useActivityResults = (goToTop: () => void) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const isOpen = useScreenActiveCheck()
  const filters = useAppSelector(({ activities }) => activities.filters)
  const facet = useAppSelector(({ activities }) => activities.facets.pricing)
  const isReloadWanted = useAppSelector(({ activities }) => activities.shouldScrollUp)
  const [getDestinations] = useGetDestinationsV2Mutation()
  const [getProducts] = useGetProductsMutation()

  // Another search may fill the form anew while this one stands below it.
  const [{ destination: place, date }] = useState(() => store.getState().activities)
  const [found, setFound] = useState<Found>()
  const [failure, setFailure] = useState<unknown>()
  const { order: sortId, paging, isRenewing, takePage, renew } = usePaging(NO_ORDER)
  const isLoading = isRenewing || !(found || failure)
  const { destination, products = [], total = 0 } = found ?? {}

  const isAsked = Boolean(date.from && place.formatted_address)
  const findDestination = async () => {
    if (!isAsked) return undefined
    const request = destinationRequestOf(place)
    if (!request) throw new Error('The place has no position.')
    return chooseDestination(await getDestinations(request).unwrap())
  }

  const bodyOf = (chosen: Found['filters'], order = sortId, at = destination) =>
    searchBody({ destination: at ?? {}, date, filters: chosen, sortId: order, facet })
  const getPage = (start: number, body: ReturnType<typeof bodyOf>) =>
    getProducts({ start, count: PAGE, ...body }).unwrap()

  // What the service was asked with, and what people have chosen since without asking it.
  const asked = found && bodyOf(found.filters)
  const isNarrowed = asked !== undefined && !isSame(asked, bodyOf(filters))

  /** Everything from the start, in this order and behind the filters that are chosen now. */
  const search = async (order = sortId) => {
    const { filters: chosen } = store.getState().activities
    const ask = async () => {
      const at = destination ?? (await findDestination())
      return { at, reply: at && (await getPage(1, bodyOf(chosen, order, at))) }
    }
    // What stands is better than a long wait.
    const outcome = await renew(order, () => (found ? withTimeout({ response: ask() }, PATIENCE_MS) : ask()))
    if (!outcome) return
    const { answer, error } = outcome
    if (answer) {
      const { at, reply } = answer
      const first = reply?.products ?? []
      setFound({
        destination: at,
        products: first,
        total: first.length && (reply?.totalCount ?? 0),
        facets: found?.facets ?? reply?.filters ?? {},
        filters: chosen,
      })
      if (at) dispatch(setSelectedDestination(at))
      else if (isAsked && isOpen()) showAlert('No destination found')
    } else if (!found) setFailure(error)
    if (error && isOpen()) {
      if (found) showFailure(error)
      else showAlert('Something went wrong')
    }
    requestAnimationFrame(goToTop)
  }

  // Another search may have lain above, with filters of its own.
  const takeFilters = useEffectEvent(() => {
    if (!found || store.getState().activities.facets === found.facets) return
    dispatch(setFacets(found.facets))
    dispatch(setFilters(found.filters))
  })
  useEffect(() => {
    if (isFocused) takeFilters()
  }, [isFocused, found])

  const begin = useEffectEvent(() => {
    dispatch(shouldScrollUp(false))
    dispatch(setFacets({}))
    void search()
  })
  useEffect(() => begin(), [])

  const reload = useEffectEvent(() => {
    dispatch(shouldScrollUp(false))
    void search()
  })
  // Flights share the flag: only the list in view may take it.
  useEffect(() => {
    if (isReloadWanted && isFocused && !isLoading) reload()
  }, [isFocused, isLoading, isReloadWanted])

  const loadMore = async () => {
    if (!asked || products.length >= total) return
    const page = await takePage(() => getPage(products.length + 1, asked))
    if (!page?.answer) return
    const { products: more = [] } = page.answer
    const all = [...products, ...more]
    // The service may have promised more than it has: an empty page is the last one.
    setFound({ ...found, products: all, total: more.length ? total : all.length })
  }

  return {
    place,
    date,
    destination,
    products,
    total,
    facet,
    shown: isNarrowed ? narrowed(products, filters, facet) : products,
    isNarrowed,
    isLoading,
    firstFailure: found ? undefined : failure,
    retry: () => void search(),
    sortId,
    sort: (order: number) => void search(order),
    paging,
    loadMore,
  }
}
