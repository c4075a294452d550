import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useSearchCarsMutation } from '@/services/api/carsApi'
import type { CarSearchForm, CarSearchRequest, CarSearchResult } from '@/services/records/cars'
import { setCarsResponseData, setCarsSearch } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'

type Outcome = { data?: CarSearchResult; error?: unknown }
type Search = { form: CarSearchForm; request: CarSearchRequest; outcome?: Outcome }

/** Sends the search held in the store. If a screen above has replaced it, this one restores its own on focus. */
export const useCarSearch = (form: CarSearchForm, isEnabled: boolean) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const request = useAppSelector(({ cars }) => cars.carSearchRequest)
  const [searchCars] = useSearchCarsMutation()
  const latest = useRef<Search>(undefined)
  const wasAway = useRef(false)
  const [outcome, setOutcome] = useState<Outcome>()

  // The filters are built from the stored result, which stays until the next one has arrived.
  const storeCars = (found?: Outcome) => dispatch(setCarsResponseData(found?.data ?? {}))

  const search = async () => {
    const own: Search = { form, request }
    latest.current = own
    setOutcome(undefined)
    const found: Outcome = await searchCars(request.searchCar)
    if (latest.current !== own) return
    own.outcome = found
    setOutcome(found)
    if (store.getState().cars.carSearchRequest === request) storeCars(found)
  }

  const follow = useEffectEvent(() => {
    const own = latest.current
    const isBack = wasAway.current && own?.form === form
    wasAway.current = false
    if (own?.request === request) return
    if (!own || !isBack) return void search()
    dispatch(setCarsSearch(own.request))
    storeCars(own.outcome)
  })
  useEffect(() => {
    if (!isEnabled) return
    if (isFocused) follow()
    else wasAway.current = true
  }, [form, isEnabled, isFocused, request])

  return { ...outcome, isLoading: isEnabled && !outcome, retry: () => void search() }
}
