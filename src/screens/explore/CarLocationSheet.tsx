import type { Ref } from 'react'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { CarService } from '@/services/api/CarService'
import { carsApi } from '@/services/api/carsApi'
import type { CarLocationOption } from '@/services/records/cars'
import { useAppDispatch } from '@/services/store/hooks'
import { startCase } from '@/services/utils/texts'
import { LookupSheet } from '@/ui/places/LookupSheet'

type Props = {
  ref?: Ref<SheetRef>
  title: string
  snapPoints?: SnapPoint[]
  setDestinationValue: (place: CarLocationOption) => void
}

export const CarLocationSheet = ({ ref, title, snapPoints = ['90%'], setDestinationValue }: Props) => {
  const dispatch = useAppDispatch()
  const search = async (text: string) => {
    const { Locations } = await dispatch(
      carsApi.endpoints.getCarsLocations.initiate(text, { subscribe: false }),
    ).unwrap()
    return Locations
  }
  return (
    <LookupSheet
      keepsHeading
      onPick={setDestinationValue}
      placeholder="Enter Location"
      readsRecentOnce
      recent={CarService}
      ref={ref}
      search={search}
      snapPoints={snapPoints}
      textsOf={({ Id, Value, Label }) => ({ id: Id, name: startCase(Value), area: startCase(Label) })}
      title={title}
    />
  )
}
