import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { useIsOpen } from '@/platform/useIsOpen'
import { useGetDestinationsV2Mutation, useGetProductsMutation } from '@/services/api/activitiesApi'
import type { ActivityDestination, ActivityProduct } from '@/services/records/activities'
import { setFacets, setFilters, setSelectedDestination, shouldScrollUp } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { showFailure } from '@/services/utils/failure'

import { chooseDestination, destinationRequestOf, narrowed, PAGE, pricingAfter, searchBody } from './activitySearch'

type Found = { products: ActivityProduct[]; total: number }

const NOTHING: Found = { products: [], total: 0 }
const PATIENCE_MS = 25_000
const NO_ORDER = 0

/** The activities of the search form's place and days, as far as people have brought them on. */
export const useActivityResults = (goToTop: () => void) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const isOpen = useIsOpen()
  const filters = useAppSelector(({ activities }) => activities.filters)
  const facet = useAppSelector(({ activities }) => activities.facets.pricing)
  const isReloadWanted = useAppSelector(({ activities }) => activities.shouldScrollUp)
  const [getDestinations] = useGetDestinationsV2Mutation()
  const [getProducts] = useGetProductsMutation()

  const [found, setFound] = useState(NOTHING)
  const [isLoading, setLoading] = useState(true)
  const [firstFailure, setFirstFailure] = useState<unknown>()
  const [sortId, setSortId] = useState(NO_ORDER)
  const [paging, setPaging] = useState<'idle' | 'running' | 'failed'>('idle')
  const isPaging = useRef(false)
  // Answers to an earlier question are dropped.
  const newest = useRef(0)

  const bodyFor = (order: number, destination = store.getState().activities.selectedDestination) => {
    const { date, filters: chosen } = store.getState().activities
    return searchBody({ destination, date, filters: chosen, sortId: order, facet })
  }

  /** Answers whether what was found stands in the list; nothing when a newer search has begun. */
  const search = async (order: number, destination?: Partial<ActivityDestination>) => {
    const own = ++newest.current
    isPaging.current = false
    setPaging('idle')
    setLoading(true)
    const { data, error } = await getProducts({ start: 1, count: PAGE, ...bodyFor(order, destination) })
    if (own !== newest.current) return undefined
    setLoading(false)
    if (data) {
      const { filters: chosen } = store.getState().activities
      dispatch(setFilters({ pricing: pricingAfter(chosen, facet, data.filters?.pricing) }))
      dispatch(setFacets(data.filters ?? {}))
      setFound({ products: data.products ?? [], total: data.totalCount ?? 0 })
    }
    return { error }
  }

  const getDestinationsAndProducts = async () => {
    const { date, destination: place } = store.getState().activities
    setFirstFailure(undefined)
    if (!date.from || !place.formatted_address) return setLoading(false)
    setLoading(true)
    const fail = (error: unknown) => {
      setLoading(false)
      setFirstFailure(error)
      if (isOpen()) showAlert('Something went wrong')
    }
    const request = destinationRequestOf(place)
    if (!request) return fail({})
    const own = ++newest.current
    const { data, error } = await getDestinations(request)
    if (own !== newest.current) return
    if (error) return fail(error)
    const destination = chooseDestination(data)
    if (!destination) {
      setLoading(false)
      if (isOpen()) showAlert('No destination found')
      return
    }
    dispatch(setSelectedDestination(destination))
    const answer = await search(sortId, destination)
    if (answer?.error) fail(answer.error)
  }

  const begin = useEffectEvent(() => {
    dispatch(shouldScrollUp(false))
    dispatch(setFacets({}))
    void getDestinationsAndProducts()
  })
  useEffect(() => {
    begin()
    const searches = newest
    return () => {
      searches.current = -1
    }
  }, [])

  const hasSearch = () => {
    const { selectedDestination, date } = store.getState().activities
    return selectedDestination.DestinationId !== undefined && Boolean(date.from)
  }

  const loadMore = async () => {
    if (isPaging.current || isLoading || !hasSearch() || found.products.length >= found.total) return
    isPaging.current = true
    setPaging('running')
    const own = newest.current
    const { data } = await getProducts({ start: found.products.length + 1, count: PAGE, ...bodyFor(sortId) })
    if (own !== newest.current) return
    isPaging.current = false
    setPaging(data ? 'idle' : 'failed')
    if (data) setFound(before => ({ ...before, products: [...before.products, ...(data.products ?? [])] }))
  }

  const sort = async (id: number) => {
    const before = sortId
    setSortId(id)
    if (!hasSearch()) return
    const answer = await search(id)
    if (answer && !answer.error) return goToTop()
    if (!answer) return
    // The list stands as it was, and so must what is said of its order.
    setSortId(before)
    if (isOpen()) showFailure(answer.error)
  }

  const reload = useEffectEvent(async () => {
    if (!hasSearch()) return
    dispatch(shouldScrollUp(false))
    const guard = setTimeout(() => {
      newest.current += 1
      setLoading(false)
    }, PATIENCE_MS)
    const answer = await search(sortId)
    clearTimeout(guard)
    if (!answer) return
    if (answer.error && isOpen()) showFailure(answer.error)
    requestAnimationFrame(goToTop)
  })
  // Flights share the flag: only the list in view may take it.
  useEffect(() => {
    if (isReloadWanted && isFocused && !isLoading) void reload()
  }, [isFocused, isLoading, isReloadWanted])

  return {
    ...found,
    facet,
    shown: narrowed(found.products, filters, facet),
    isLoading,
    firstFailure,
    retry: () => void getDestinationsAndProducts(),
    sortId,
    sort,
    paging,
    loadMore,
  }
}
