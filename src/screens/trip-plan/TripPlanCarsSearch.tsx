import { useEffect, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CarsTab } from '@/screens/explore'
import { useRefreshCarsMutation } from '@/services/api/carsApi'
import type { CarSearchForm } from '@/services/records/cars'
import type { PlanStep as Step } from '@/services/records/routes'
import type { CarEntity } from '@/services/records/trips'
import { setCarDropOffType, setCarListDetail, setCarsSearch, setIsBetweenAgeRange } from '@/services/store/carsSlice'
import { useAppStore } from '@/services/store/hooks'
import { failureText } from '@/services/utils/failure'
import { FormArea } from '@/ui/forms/FormArea'
import { useLatestRequest } from '@/ui/forms/useAction'

import { canRefresh, carRefreshRequest, sameCar } from './carRefresh'
import { PlanStep } from './PlanStep'
import { usePlanEntity } from './usePlanEntity'

export const TripPlanCarsSearch: ScreenOf<Step | undefined> = ({ route: { params } }) => {
  const position = params?.currentActiveBookingItem ?? 1
  const car = usePlanEntity(position, 'car')
  return car ? <CarStep key={position} car={car} position={position} /> : null
}

const emptyForm: CarSearchForm = {
  pickUp: '',
  PickupLocationIds: [],
  PickupLocationType: null,
  date: '',
  time: { startTime: '', endTime: '' },
  age: '',
}

const CarStep = ({ car, position }: { car: CarEntity; position: number }) => {
  const { dispatch, getState } = useAppStore()
  const [refreshCars] = useRefreshCarsMutation()
  const { run, isRunning } = useLatestRequest()
  const [form, setForm] = useState<CarSearchForm>(() => {
    const { searchCar: _, ...saved } = car.searchRequest
    return { ...emptyForm, ...saved }
  })
  const isOfUsualAge = !car.searchRequest.searchCar.Age

  // The price request uses the saved age, while the search form keeps its own.
  useEffect(() => {
    const earlier = getState().cars.isBetweenAgeRange
    dispatch(setIsBetweenAgeRange(isOfUsualAge))
    return () => void dispatch(setIsBetweenAgeRange(earlier))
  }, [dispatch, getState, isOfUsualAge])

  const isDifferentDropOff = car.PickupLocationId !== car.DropoffLocationId
  const carType = isDifferentDropOff ? 'DifferentDropOff' : 'SameDropOff'

  const onSaveAndApply = () => {
    const request = carRefreshRequest(car, form)
    const searchReq = { ...form, searchCar: request }
    void run(() => refreshCars(request).unwrap(), {
      onFailure: error => showAlert(failureText(error, 'Something went wrong')),
      onDone: ({ Vehicles, QuoteId, Duration, Currency, Locations }) => {
        const item = sameCar(Vehicles, car)
        if (!item) return showAlert('The car was not found. Please search for other options.')
        dispatch(setCarListDetail({ ...item, QuoteId, Duration, Currency, Locations }))
        dispatch(setCarDropOffType(carType))
        dispatch(setCarsSearch(searchReq))
        pushScreen('ExploreStack', {
          screen: 'CarDetails',
          params: { currentActiveBookingItem: position, QuoteId, item, searchReq, isDifferentDropOff },
        })
      },
    })
  }

  return (
    <PlanStep
      canSave={canRefresh(car)}
      isLoading={isRunning}
      onSaveAndApply={onSaveAndApply}
      position={position}
      title="Confirm Car Rental Travel Details"
    >
      <FormArea isSending={isRunning}>
        <CarsTab
          activeOpacity={1}
          carType={carType}
          differentDropOff={form}
          fromTripPlan
          sameDropOff={form}
          setDifferentDropOff={setForm}
          setSameDropOff={setForm}
        />
      </FormArea>
    </PlanStep>
  )
}
