import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import type { CarSearchForm } from '@/services/records/cars'
import { type CarDropOffType, setCarsSearch, setIsBetweenAgeRange } from '@/services/store/carsSlice'
import { useAppSelector, useAppStore } from '@/services/store/hooks'

import { carQuoteSearch, filledCarForm, isCarFormComplete } from './carForm'

type Forms = Record<CarDropOffType, CarSearchForm>

/** The two forms for rental cars, and the search that the one on show makes. */
export const useCarForms = () => {
  const store = useAppStore()
  const { carSearchRequest: stored, isBetweenAgeRange } = useAppSelector(({ cars }) => cars)
  const [type, setType] = useState<CarDropOffType>('SameDropOff')

  const fill = (forms?: Forms): Forms => {
    const { carSearchRequest } = store.getState().cars
    return {
      SameDropOff: filledCarForm('SameDropOff', carSearchRequest, forms?.SameDropOff),
      DifferentDropOff: filledCarForm('DifferentDropOff', carSearchRequest, forms?.DifferentDropOff),
    }
  }
  const [forms, setForms] = useState(() => fill())
  const setForm = (kind: CarDropOffType) => (change: (previous: CarSearchForm) => CarSearchForm) =>
    setForms(before => ({ ...before, [kind]: change(before[kind]) }))

  const [refill] = useState(() => () => setForms(fill))
  useFocusEffect(
    useCallback(() => {
      // Saved cars of a trip can have left it open.
      if ((store.getState().cars.isBetweenAgeRange as boolean | undefined) === undefined) {
        store.dispatch(setIsBetweenAgeRange(true))
      }
      refill()
    }, [refill, store]),
  )

  return {
    type,
    setType,
    setDates: (date: { from: string; to: string }) =>
      setForms(before => ({
        SameDropOff: { ...before.SameDropOff, date },
        DifferentDropOff: { ...before.DifferentDropOff, date },
      })),
    isComplete: isCarFormComplete(forms[type], type, stored, isBetweenAgeRange),
    search: () => {
      const form = forms[type]
      const searchCar = carQuoteSearch(form, type, stored, isBetweenAgeRange)
      store.dispatch(setCarsSearch({ ...stored, searchCar }))
      const carData = filledCarForm(type, stored, form)
      const params = type === 'SameDropOff' ? ({ sameDropOff: true, carData } as const) : ({ differentDropOff: true, carData } as const)
      openScreen('ExploreStack', { screen: 'ExploreCars', params })
    },
    /** What the form takes. */
    form: {
      carType: type,
      setCarType: (kind: CarDropOffType) => {
        // Whatever the other form has left open is sent from the last entries, so people have to see it.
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
