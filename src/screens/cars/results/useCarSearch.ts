import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useSearchCarsMutation } from '@/services/api/carsApi'
import type { CarSearchForm, CarSearchRequest, CarSearchResult } from '@/services/records/cars'
import { setCarsResponseData, setCarsSearch } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'

type Answer = { data?: CarSearchResult; error?: unknown }
type Search = { form: CarSearchForm; request: CarSearchRequest; answer?: Answer }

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
  const [answer, setAnswer] = useState<Answer>()

  // The filters are built from the stored result, which stays until the next one has arrived.
  const storeCars = (found?: Answer) => dispatch(setCarsResponseData(found?.data ?? {}))

  const search = async () => {
    const own: Search = { form, request }
    latest.current = own
    setAnswer(undefined)
    const found: Answer = await searchCars(request.searchCar)
    if (latest.current !== own) return
    own.answer = found
    setAnswer(found)
    if (store.getState().cars.carSearchRequest === request) storeCars(found)
  }

  const follow = useEffectEvent(() => {
    const own = latest.current
    const isBack = wasAway.current && own?.form === form
    wasAway.current = false
    if (own?.request === request) return
    if (!own || !isBack) return void search()
    dispatch(setCarsSearch(own.request))
    storeCars(own.answer)
  })
  useEffect(() => {
    if (!isAsked) return
    if (isFocused) follow()
    else wasAway.current = true
  }, [form, isAsked, isFocused, request])

  return { ...answer, isLoading: isAsked && !answer, searchAgain: () => void search() }
}
