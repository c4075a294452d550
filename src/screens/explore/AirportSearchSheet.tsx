import type { Ref } from 'react'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { FlightsService } from '@/services/api/FlightsService'
import { wenlowApi } from '@/services/api/wenlowApi'
import type { AirportOption } from '@/services/records/flights'
import { useAppDispatch } from '@/services/store/hooks'
import { LookupSheet } from '@/ui/places/LookupSheet'

type Props = {
  ref?: Ref<SheetRef>
  title: string
  snapPoints?: SnapPoint[]
  setDestinationValue: (airport: AirportOption) => void
}

export const AirportSearchSheet = ({ ref, title, snapPoints = ['90%'], setDestinationValue }: Props) => {
  const dispatch = useAppDispatch()
  return (
    <LookupSheet
      onPick={setDestinationValue}
      placeholder="Enter Airport or city"
      readsRecentOnce
      recent={FlightsService}
      ref={ref}
      search={text => dispatch(wenlowApi.endpoints.getAirports.initiate(text, { subscribe: false })).unwrap()}
      snapPoints={snapPoints}
      textsOf={({ id, name, location }) => ({ id, name, area: location })}
      title={title}
    />
  )
}
