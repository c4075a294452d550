import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import { useClockValue } from '@/platform/useClockValue'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import { setDestination } from '@/services/store/activitiesSlice'
import { storeDate, storeRooms } from '@/services/store/bookingSlice'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { optimisticTrip } from '@/services/store/useOptimisticTrip'
import { isPastDay } from '@/services/utils/dates'

import { hasFormParams, openedStayRequest, placeFields, proposedDates, type SearchParams } from './stayRequest'

/** State of the stays form. `onTripDates` receives the dates of the trip that the search was opened from. */
export const useStayForm = (
  params: SearchParams | undefined,
  onTripDates: (dates: { from: string; to: string }) => void,
) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const [request, setRequest] = useState<HotelSearchRequest>({})
  const [place, setPlace] = useState<PickedPlace>()
  // The Cars tab clears it, so that "Search" needs a new destination.
  const [isPicked, setPicked] = useState(false)

  const set = (next: HotelSearchRequest) => {
    setRequest(next)
    const { CheckInDate = '', CheckOutDate = '', Rooms } = next
    dispatch(storeDate({ CheckInDate, CheckOutDate }))
    if (Rooms) dispatch(storeRooms(Rooms))
  }
  const change = (fields: HotelSearchRequest) => set({ ...request, ...fields })

  const applyDestination = (destination: PickedPlace) => {
    setPlace(destination)
    setPicked(true)
    // The activities form starts with the same destination, or with none if this has no position to search around.
    if (destination.formatted_address) dispatch(setDestination(destination.geometry ? destination : {}))
  }

  const isOpened = useRef(false)
  const open = useEffectEvent(() => {
    // Returning to the form without new parameters keeps its values.
    if (isOpened.current && !hasFormParams(params)) return
    isOpened.current = true
    const { trips } = store.getState()
    const opened = openedStayRequest(params ?? {}, {
      current: request,
      place: isPicked ? place : undefined,
      trip: trips.isFromTripDetail ? optimisticTrip(trips) : undefined,
    })
    set(opened.request)
    if (params?.location) applyDestination(params.location)
    if (opened.tripDates) onTripDates({ from: opened.tripDates.CheckInDate, to: opened.tripDates.CheckOutDate })
  })
  useEffect(() => open(), [params])

  const isOver = useClockValue(() => isPastDay(request.CheckInDate))
  const proposeDates = useEffectEvent(() => change(proposedDates(new Date())))
  useEffect(() => {
    if (isOver) proposeDates()
  }, [isOver])

  return {
    request,
    change,
    place,
    pickPlace: (picked: PickedPlace) => {
      change(placeFields(picked))
      applyDestination(picked)
    },
    isComplete: isPicked,
    clearPick: () => setPicked(false),
    /** Resets everything but the dates and the position. */
    reset: () => {
      const { CountryCode, locationPoint, CheckInDate, CheckOutDate } = request
      set({ page: 0, Rooms: [{ AdultsCount: 1 }], CheckInDate, CheckOutDate, CountryCode, locationPoint })
      setPlace(undefined)
    },
    search: () => {
      const themeId = params?.themeId ?? request.themeId
      openScreen('ExploreStack', { screen: 'SearchModal', params: { searchRequest: { ...request }, place, themeId } })
    },
  }
}
