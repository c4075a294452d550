import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useSearchCarsMutation } from '@/services/api/carsApi'
import type { CarSearchForm, CarSearchRequest, CarSearchResult } from '@/services/records/cars'
import { setCarsResponseData, setCarsSearch } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'

type Search = { form: CarSearchForm; request: CarSearchRequest; result?: Partial<CarSearchResult> }

/**
 * Searches for what stands in the store. Screens above may search for other cars in the same place: whoever comes back
 * finds their own search there again.
 */
export const useCarSearch = (form: CarSearchForm, isAsked: boolean) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const request = useAppSelector(({ cars }) => cars.carSearchRequest)
  const [searchCars] = useSearchCarsMutation()
  const latest = useRef<Search>(undefined)
  const wasAway = useRef(false)
  const [result, setResult] = useState<Partial<CarSearchResult>>()

  const search = async () => {
    const own: Search = { form, request }
    latest.current = own
    setResult(undefined)
    const { data: found = {} } = await searchCars(request.searchCar)
    if (latest.current !== own) return
    own.result = found
    setResult(found)
    if (store.getState().cars.carSearchRequest === request) dispatch(setCarsResponseData(found))
  }

  const follow = useEffectEvent(() => {
    const own = latest.current
    const isBack = wasAway.current && own?.form === form
    wasAway.current = false
    if (own?.request === request) return
    if (!own || !isBack) return void search()
    dispatch(setCarsSearch(own.request))
    if (own.result) dispatch(setCarsResponseData(own.result))
  })
  useEffect(() => {
    if (!isAsked) return
    if (isFocused) follow()
    else wasAway.current = true
  }, [form, isAsked, isFocused, request])

  return { result, isLoading: isAsked && !result }
}
