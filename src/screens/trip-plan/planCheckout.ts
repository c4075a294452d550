import { closeStacksFrom, navigationRef, openScreen, pushScreen, replaceAbove } from '@/platform/navigation'
import type { FlightRevalidateRequest } from '@/services/records/flights'
import type { TripPlanItem } from '@/services/records/trips'
import {
  goToNextStep,
  resetBookingState,
  setBulkBookingActive,
  setBulkBookingData,
  setBulkBookingInactive,
  setHasBooked,
  skipNextStep,
} from '@/services/store/bulkBookingSlice'
import { resetFlightAllPassengerInfo, updatePassengersInfo } from '@/services/store/flightsSlice'
import { store } from '@/services/store/store'
import { setTripExploreId } from '@/services/store/tripsSlice'

import { increaseCurrentActiveCheckoutItemPosition, storeCurrentActiveCheckoutItemPosition } from './checkoutPosition'
import { getScreenName } from './planItems'

/** The flight screens take their travellers from their own slice. */
export const loadPassengers = (passengers: FlightRevalidateRequest['passengersInfo']) => {
  store.dispatch(updatePassengersInfo(passengers))
  store.dispatch(resetFlightAllPassengerInfo({ field: 'adults', value: passengers }))
}

const prepare = ({ EntityType, EntityInfo }: TripPlanItem) => {
  const passengers = EntityType === 'flight' && EntityInfo.searchRequest.passengersInfo
  if (passengers) loadPassengers(passengers)
}

/** The stacks that lie on the trip's dashboard: the walk's own, and what people search for on the way. */
const stacksOnTrip = () => {
  const { routes = [] } = navigationRef.getRootState() ?? {}
  const dashboard = routes.findLastIndex(({ name }) => name === 'TripsStack')
  const isSearch = ({ state, params }: (typeof routes)[number]) =>
    (state?.routes[0]?.name ?? (params as { screen?: string } | undefined)?.screen) === 'ExploreSearch'
  return {
    isWalking: routes.some(({ name }, place) => place > dashboard && name === 'ExploreStack'),
    /** Where a search lies on the walk, or -1. */
    search: routes.findIndex((route, place) => place > dashboard && isSearch(route)),
  }
}

type Walk = {
  stopWatching: () => void
  /** Called when an item is confirmed whose page was left before. */
  onBookedLater?: () => void
}

let walk: Walk | undefined

/**
 * Ends the walk however people leave it: by the arrow, the system's Back, or a tab. It only rests while they search for
 * something else: what they find there is no item of the plan.
 */
const followPeople = () => {
  walk?.stopWatching()
  const stopWatching = navigationRef.addListener('state', () => {
    const { isWalking, search } = stacksOnTrip()
    if (!isWalking) return endPlanCheckout()
    const isActive = search < 0
    if (isActive === store.getState().bulkBooking.isBulkBookingActive) return
    store.dispatch(isActive ? setBulkBookingActive() : setBulkBookingInactive())
  })
  walk = { stopWatching, onBookedLater: () => void store.dispatch(setHasBooked()) }
}

/** Opens the confirm step of the first item. Back leads to where the walk was begun. */
const navigateToTripPlanCheckout = (item: TripPlanItem) => {
  prepare(item)
  pushScreen('ExploreStack', { screen: getScreenName(item.EntityType) })
}

/** Takes items of a group plan through checkout, one after the other, in the order given. */
export const startPlanCheckout = (items: TripPlanItem[]) => {
  const [first] = items
  if (!first) return
  store.dispatch(resetBookingState())
  store.dispatch(setBulkBookingData(items))
  store.dispatch(setBulkBookingActive())
  void storeCurrentActiveCheckoutItemPosition(1)
  navigateToTripPlanCheckout(first)
  followPeople()
}

/** Ends the walk, if one is under way; where to go from there is the caller's choice. */
export const endPlanCheckout = () => {
  walk?.stopWatching()
  if (walk) walk.onBookedLater = undefined
  walk = undefined
  if (!store.getState().bulkBooking.bookingData.length) return
  store.dispatch(resetBookingState())
  // Later bookings have nothing to do with this trip.
  store.dispatch(setTripExploreId(''))
  void storeCurrentActiveCheckoutItemPosition(1)
}

/** Ties a booking's page to the walk that it belongs to: the travel company may confirm only after people have gone on. */
export const bookedLaterNote = () => {
  const itsWalk = store.getState().bulkBooking.isBulkBookingActive ? walk : undefined
  return (confirmation: Promise<boolean>) =>
    void confirmation.then(isConfirmed => {
      if (isConfirmed) itsWalk?.onBookedLater?.()
    })
}

/** Closes a booking's page: what was booked on the way leads back to the walk. */
export const leaveBooking = () => {
  const { search } = stacksOnTrip()
  if (walk && search > 0) return closeStacksFrom(search)
  endPlanCheckout()
  openScreen('TabNavigator', { screen: 'Trips' })
}

export const leaveForTrip = () => {
  endPlanCheckout()
  openScreen('TripsStack', { screen: 'TripsDetails' })
}

/**
 * Ends the walk with its last item, and congratulates people once something of it is booked; while that item itself is
 * still waiting for the travel company, once it is confirmed.
 */
export const finishPlanCheckout = (congratulate: () => void, isWaiting = false) => {
  const { hasBooked } = store.getState().bulkBooking
  const ended = walk
  leaveForTrip()
  if (hasBooked && !isWaiting) return congratulate()
  if (!ended) return
  ended.onBookedLater = () => {
    ended.onBookedLater = undefined
    // Whoever has turned to something else isn't called back.
    if (navigationRef.getCurrentRoute()?.name === 'TripsDetails') congratulate()
  }
}

/** Goes on to the confirm step of another item. What the last one has opened goes: nobody should pay for it again. */
const openStep = (position: number) => {
  const item = store.getState().bulkBooking.bookingData[position - 1]
  if (!item) return
  prepare(item)
  replaceAbove('TripsStack', 'ExploreStack', {
    screen: getScreenName(item.EntityType),
    params: { currentActiveBookingItem: position },
  })
}

/** Leaves the item at `position` behind, unbooked. */
export const goOnFrom = (position: number) => {
  store.dispatch(goToNextStep())
  openStep(position + 1)
}

/** The item at `position` is booked. */
export const goToNextItem = (position: number) => {
  void increaseCurrentActiveCheckoutItemPosition()
  goOnFrom(position)
}

/** The item at `position` is booked, and the one behind it isn't wanted. */
export const skipNextItem = (position: number) => {
  void increaseCurrentActiveCheckoutItemPosition()
  void increaseCurrentActiveCheckoutItemPosition()
  store.dispatch(skipNextStep())
  openStep(position + 2)
}
