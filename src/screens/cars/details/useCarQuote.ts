import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useGetCarDetailsQuery } from '@/services/api/carsApi'
import type { CarListDetail, CarQuoteDetails, SelectedEquipment } from '@/services/records/cars'
import { setCarDetails, setCarDropOffType, setCarListDetail, setSelectedEquipments } from '@/services/store/carsSlice'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { showFailure } from '@/services/utils/failure'

const NO_QUOTE: Partial<CarQuoteDetails> = {}
const NO_EXTRAS: SelectedEquipment[] = []

/** Loads the quote, and stores what the booking steps read. */
export const useCarQuote = (findCar: () => CarListDetail, isDifferentDropOff: boolean) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const [car] = useState(findCar)
  const extras = useRef(NO_EXTRAS)
  const { QuoteId, PickupLocationId, DropoffLocationId, SIPP } = car
  const {
    data: quote = NO_QUOTE,
    error,
    isLoading,
    isFetching,
    refetch,
  } = useGetCarDetailsQuery({
    QuoteId,
    PickupLocationId,
    DropoffLocationId,
    SIPP,
  })

  // Also on focus: a screen above may have stored another car.
  const storeChoice = useEffectEvent(() => {
    const { carListDetail, selectedEquipments } = store.getState().cars
    if (carListDetail === car) extras.current = selectedEquipments
    dispatch(setCarListDetail(car))
    dispatch(setCarDropOffType(isDifferentDropOff ? 'DifferentDropOff' : 'SameDropOff'))
    dispatch(setCarDetails(quote))
    dispatch(setSelectedEquipments(extras.current))
  })
  useEffect(() => {
    if (isFocused) storeChoice()
  }, [isFocused, quote])

  // A cached error has already been shown; the request is repeated on mount.
  const [earlierError] = useState(error)
  const showError = useEffectEvent(() => {
    if (isFocused) showFailure(error, 'Error!')
  })
  useEffect(() => {
    if (error && error !== earlierError) showError()
  }, [earlierError, error])

  return { car, quote, loading: { error, isLoading, isFetching, refetch } }
}
