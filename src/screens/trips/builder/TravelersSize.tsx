import { useEffect, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { type EntityType, GroupTypeOption } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { resetTripCreationState, setEditTrip, setSoloTraveler, setSourceScreen } from '@/services/store/tripsSlice'

import { TravelersSizeOptions } from '../answers/TravelersSizeOptions'
import { TripBuilderFrame } from './TripBuilderFrame'

/** The Trip Builder's first page. A trip lives as long as this page is open, whichever page stands above it. */
type Params = {
  onlyCreateScreen?: boolean
  circleId?: string
  themeName?: string
  tripName?: string
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  entityId?: string | number
  searchRequest?: object
  entityType?: EntityType
  description?: string
}

export const TravelersSize: ScreenOf<Params | undefined> = ({ route }) => {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(({ trips }) => trips.editTrip)
  const [size, setSize] = useState(draft.setting.GroupType)
  const { circleId, tripName = '', sourceScreen, entityId, searchRequest, entityType, description } = route.params ?? {}

  useEffect(() => {
    if (sourceScreen) dispatch(setSourceScreen({ sourceScreen, entityId, searchRequest, entityType, description }))
  }, [dispatch, sourceScreen, entityId, searchRequest, entityType, description])

  // However the page is left, nothing of this trip may reach the next one.
  useEffect(() => () => void dispatch(resetTripCreationState()), [dispatch])

  const next = () => {
    // The answers that follow depend on the size, so they are asked again.
    dispatch(setEditTrip({ ...draft, circleId, name: tripName, setting: { GroupType: size } }))
    const isSolo = size === GroupTypeOption.JustMyself
    dispatch(setSoloTraveler(isSolo))
    openScreen('TripsStack', { screen: isSolo ? 'TravelDetails' : 'PaymentSelector' })
  }

  return (
    <TripBuilderFrame
      cancelTo="opener"
      isComplete={Boolean(size)}
      onNext={next}
      progress={10}
      question="How many travelers are you planning this trip for?"
    >
      <TravelersSizeOptions selectedOption={size} setSelectedOption={setSize} />
    </TripBuilderFrame>
  )
}
