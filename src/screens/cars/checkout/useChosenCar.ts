import { useState } from 'react'

import { useLazyGetCarDetailsQuery } from '@/services/api/carsApi'
import type { CarBookingEntity } from '@/services/records/bookings'
import type { CarLocation } from '@/services/records/cars'
import { useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'

import { locationOf } from '../carOffers'
import { bookedRate } from '../carRates'

const chosenCar = ({ cars }: RootState, otherLocations: CarLocation[] = []) => {
  const { carListDetail, currentCarDetails, selectedEquipments, selectedRateType, carDropOffType } = cars
  const { Locations = otherLocations, PickupLocationId, DropoffLocationId } = carListDetail
  const car = {
    ...carListDetail,
    ...currentCarDetails,
    pickupLocation: locationOf(Locations, PickupLocationId),
    dropoffLocation: locationOf(Locations, DropoffLocationId),
    selectedEquipments,
  } as CarBookingEntity
  return { car, rateType: selectedRateType, isOneWay: carDropOffType === 'DifferentDropOff' }
}

/** Snapshot of the chosen car, so that a step books what it shows even if the store changes. */
export const useChosenCar = (Locations?: CarLocation[]) => {
  const store = useAppStore()
  const [chosen, setChosen] = useState(() => chosenCar(store.getState(), Locations))
  const [getQuote, { error, isFetching }] = useLazyGetCarDetailsQuery()

  /** Retries a failed quote request. */
  const loadQuote = async () => {
    const { QuoteId, PickupLocationId, DropoffLocationId, SIPP } = chosen.car
    const { data } = await getQuote({ QuoteId, PickupLocationId, DropoffLocationId, SIPP })
    // Updates the snapshot only: the store may hold another car by now.
    if (data) setChosen({ ...chosen, car: { ...chosen.car, ...data }, rateType: bookedRate(data) })
  }

  return { ...chosen, quoting: { error, isFetching, onRetry: () => void loadQuote() } }
}
