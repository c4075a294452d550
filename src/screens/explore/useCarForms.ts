import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import type { CarSearchForm, CarSearchRequest } from '@/services/records/cars'
import { type CarDropOffType, setCarsSearch } from '@/services/store/carsSlice'
import { isOver } from '@/services/store/dayBegun'
import { useAppSelector, useAppStore } from '@/services/store/hooks'

import { carQuoteSearch, filledCarForm, isCarFormComplete } from './carForm'

type Forms = Record<CarDropOffType, CarSearchForm>

const filled = (stored: CarSearchRequest, forms?: Forms): Forms => ({
  SameDropOff: filledCarForm('SameDropOff', stored, forms?.SameDropOff),
  DifferentDropOff: filledCarForm('DifferentDropOff', stored, forms?.DifferentDropOff),
})

/** State of the two car forms, and the search of the active one. */
export const useCarForms = () => {
  const store = useAppStore()
  const { carSearchRequest: stored, isBetweenAgeRange } = useAppSelector(({ cars }) => cars)
  const [type, setType] = useState<CarDropOffType>('SameDropOff')
  const [forms, setForms] = useState(() => filled(stored))
  const setForm = (kind: CarDropOffType) => (change: (previous: CarSearchForm) => CarSearchForm) =>
    setForms(before => ({ ...before, [kind]: change(before[kind]) }))
  const changeBoth = (change: (previous: CarSearchForm) => CarSearchForm) =>
    setForms(before => ({
      SameDropOff: change(before.SameDropOff),
      DifferentDropOff: change(before.DifferentDropOff),
    }))

  const refill = useCallback(() => setForms(before => filled(store.getState().cars.carSearchRequest, before)), [store])
  useFocusEffect(refill)

  return {
    type,
    setType,
    setDates: (date: { from: string; to: string }) => changeBoth(form => ({ ...form, date })),
    /** Clears past dates. */
    clearPastDates: (today: string) => changeBoth(form => (isOver(form.date, today) ? { ...form, date: '' } : form)),
    isComplete: isCarFormComplete(forms[type], type, stored, isBetweenAgeRange),
    search: () => {
      const form = forms[type]
      const searchCar = carQuoteSearch(form, type, stored, isBetweenAgeRange)
      store.dispatch(setCarsSearch({ ...stored, searchCar }))
      const carData = filledCarForm(type, stored, form)
      const params =
        type === 'SameDropOff'
          ? ({ sameDropOff: true, carData } as const)
          : ({ differentDropOff: true, carData } as const)
      openScreen('ExploreStack', { screen: 'ExploreCars', params })
    },
    form: {
      carType: type,
      setCarType: (kind: CarDropOffType) => {
        // Missing values are sent from the stored request, so the form has to show them.
        refill()
        setType(kind)
      },
      sameDropOff: forms.SameDropOff,
      setSameDropOff: setForm('SameDropOff'),
      differentDropOff: forms.DifferentDropOff,
      setDifferentDropOff: setForm('DifferentDropOff'),
    },
  }
}
