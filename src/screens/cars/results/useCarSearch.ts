import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useSearchCarsMutation } from '@/services/api/carsApi'
import type { CarSearchForm, CarSearchRequest, CarSearchResult } from '@/services/records/cars'
import { setCarsResponseData, setCarsSearch } from '@/services/store/carsSlice'
import { useAppStore } from '@/services/store/hooks'
import { watchSavedAgain } from '@/services/store/localMarks'

type Outcome = { data?: CarSearchResult; error?: unknown }

/** Sends the search held in the store, once for each submitted form. */
export const useCarSearch = (form: CarSearchForm, isEnabled: boolean) => {
  const { dispatch, getState } = useAppStore()
  const isFocused = useIsFocused()
  const [searchCars] = useSearchCarsMutation()
  const latest = useRef<{ request: CarSearchRequest }>(undefined)
  const [outcome, setOutcome] = useState<Outcome>()

  const search = async (request = getState().cars.carSearchRequest) => {
    const own = { request }
    latest.current = own
    setOutcome(undefined)
    const showSavedAgain = watchSavedAgain()
    const found: Outcome = await searchCars(request.searchCar)
    showSavedAgain(found.data?.Vehicles.map(car => ({ ...car, ID: car.Id })))
    if (latest.current === own) setOutcome(found)
  }
  const begin = useEffectEvent(() => void search())
  useEffect(() => {
    if (isEnabled) begin()
  }, [form, isEnabled])

  // Also on focus: a screen above may have stored another search.
  useEffect(() => {
    if (!isFocused || !latest.current) return
    dispatch(setCarsSearch(latest.current.request))
    // The filters are built from the stored result, which stays until the next one has arrived.
    if (outcome) dispatch(setCarsResponseData(outcome.data ?? {}))
  }, [dispatch, isFocused, outcome])

  return { ...outcome, isLoading: isEnabled && !outcome, retry: () => void search(latest.current?.request) }
}
