/*
 * Starts a trip by asking for the group size, and takes over what the opening screen passed along.
 * The source of the trip goes into the store on mount, so that a later page can lead back there.
 * The button stores the size in the draft, and leaving the page for good resets everything.
 */
import { useEffect, useState } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import { type EntityType, GroupTypeOption } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { resetTripCreationState, setEditTrip, setSoloTraveler, setSourceScreen } from '@/services/store/tripsSlice'

import { TravelersSizeOptions } from '../answers/TravelersSizeOptions'
import { TripBuilderFrame } from './TripBuilderFrame'

type Params = {
  onlyCreateScreen?: boolean
  circleId?: string
  themeName?: string
  tripName?: string
  /**
   * Without it, the entity, search request, type and description are not stored.
   */
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  entityId?: string | number
  searchRequest?: object
  entityType?: EntityType
  description?: string
}

/** First page of the Trip Builder. */
export const TravelersSize: ScreenOf<Params | undefined> = ({ route }) => {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(({ trips }) => trips.editTrip)
  const [size, setSize] = useState(draft.setting.GroupType)
  // The empty default name lets the name page fall back to the name of a resumed trip.
  const { circleId, tripName = '', sourceScreen, entityId, searchRequest, entityType, description } = route.params ?? {}

  useEffect(() => {
    if (sourceScreen) dispatch(setSourceScreen({ sourceScreen, entityId, searchRequest, entityType, description }))
  }, [dispatch, sourceScreen, entityId, searchRequest, entityType, description])

  // Resets the draft on unmount, so that it doesn't leak into the next trip.
  useEffect(() => () => void dispatch(resetTripCreationState()), [dispatch])

  const next = () => {
    // Later answers depend on the group size, so they are dropped.
    dispatch(setEditTrip({ ...draft, circleId, name: tripName, setting: { GroupType: size } }))
    // Has to be set before this handler returns: the frame then reads the flag from the store, and
    // `openNextPage` skips the group pages for a solo traveler.
    dispatch(setSoloTraveler(size === GroupTypeOption.JustMyself))
  }

  return (
    <TripBuilderFrame
      isComplete={Boolean(size)}
      onNext={next}
      question="How many travelers are you planning this trip for?"
    >
      <TravelersSizeOptions selectedOption={size} setSelectedOption={setSize} />
    </TripBuilderFrame>
  )
}
