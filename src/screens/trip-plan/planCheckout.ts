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

/** The flight screens read the travellers from the flights slice. */
export const loadPassengers = (passengers: FlightRevalidateRequest['passengersInfo']) => {
  store.dispatch(updatePassengersInfo(passengers))
  store.dispatch(resetFlightAllPassengerInfo({ field: 'adults', value: passengers }))
}

const prepare = ({ EntityType, EntityInfo }: TripPlanItem) => {
  const passengers = EntityType === 'flight' && EntityInfo.searchRequest.passengersInfo
  if (passengers) loadPassengers(passengers)
}

/** State of the stacks above the trip's dashboard. */
const stacksOnTrip = () => {
  const { routes = [] } = navigationRef.getRootState() ?? {}
  const dashboard = routes.findLastIndex(({ name }) => name === 'TripsStack')
  const isSearch = ({ state, params }: (typeof routes)[number]) =>
    (state?.routes[0]?.name ?? (params as { screen?: string } | undefined)?.screen) === 'ExploreSearch'
  return {
    isCheckoutOpen: routes.some(({ name }, place) => place > dashboard && name === 'ExploreStack'),
    /** Index of a search that was opened during the checkout, or -1. */
    search: routes.findIndex((route, place) => place > dashboard && isSearch(route)),
  }
}

type Checkout = {
  stopWatching: () => void
  /** Called when a booking is confirmed after its page was left. */
  onLateConfirmation?: () => void
}

let checkout: Checkout | undefined

/**
 * Ends the plan's checkout on any way out: the arrow, system Back or a tab. It is only paused during a separate search,
 * whose bookings don't belong to the plan.
 */
const followNavigation = () => {
  checkout?.stopWatching()
  const stopWatching = navigationRef.addListener('state', () => {
    const { isCheckoutOpen, search } = stacksOnTrip()
    if (!isCheckoutOpen) return endPlanCheckout()
    const isActive = search < 0
    if (isActive === store.getState().bulkBooking.isBulkBookingActive) return
    store.dispatch(isActive ? setBulkBookingActive() : setBulkBookingInactive())
  })
  checkout = { stopWatching, onLateConfirmation: () => void store.dispatch(setHasBooked()) }
}

const navigateToTripPlanCheckout = (item: TripPlanItem) => {
  prepare(item)
  pushScreen('ExploreStack', { screen: getScreenName(item.EntityType) })
}

/** Starts the checkout of a group plan's items, in the given order. */
export const startPlanCheckout = (items: TripPlanItem[]) => {
  const [first] = items
  if (!first) return
  store.dispatch(resetBookingState())
  store.dispatch(setBulkBookingData(items))
  store.dispatch(setBulkBookingActive())
  void storeCurrentActiveCheckoutItemPosition(1)
  navigateToTripPlanCheckout(first)
  followNavigation()
}

/** Ends the plan's checkout, if one is active. The caller navigates. */
export const endPlanCheckout = () => {
  checkout?.stopWatching()
  if (checkout) checkout.onLateConfirmation = undefined
  checkout = undefined
  if (!store.getState().bulkBooking.bookingData.length) return
  store.dispatch(resetBookingState())
  // Later bookings don't belong to this trip.
  store.dispatch(setTripExploreId(''))
  void storeCurrentActiveCheckoutItemPosition(1)
}

/** Binds a booking's page to the current checkout, since the confirmation may arrive after the user has gone on. */
export const bindLateConfirmation = () => {
  const ownCheckout = store.getState().bulkBooking.isBulkBookingActive ? checkout : undefined
  return (confirmation: Promise<boolean>) =>
    void confirmation.then(isConfirmed => {
      if (isConfirmed) ownCheckout?.onLateConfirmation?.()
    })
}

/** Closes a booking's page. A booking made beside the plan returns to the plan's checkout. */
export const leaveBooking = () => {
  const { search } = stacksOnTrip()
  if (checkout && search > 0) return closeStacksFrom(search)
  endPlanCheckout()
  openScreen('TabNavigator', { screen: 'Trips' })
}

export const leaveForTrip = () => {
  endPlanCheckout()
  openScreen('TripsStack', { screen: 'TripsDetails' })
}

/**
 * Ends the plan's checkout after its last item, and congratulates the user if anything was booked. For a pending item it
 * waits for the confirmation.
 */
export const finishPlanCheckout = (congratulate: () => void, isWaiting = false) => {
  const { hasBooked } = store.getState().bulkBooking
  const ended = checkout
  leaveForTrip()
  if (hasBooked && !isWaiting) return congratulate()
  if (!ended) return
  ended.onLateConfirmation = () => {
    ended.onLateConfirmation = undefined
    // Only while the trip's dashboard is still open.
    if (navigationRef.getCurrentRoute()?.name === 'TripsDetails') congratulate()
  }
}

/** Opens the confirm step of another item in place of the last one's screens, so that Back can't reach a paid checkout. */
const openStep = (position: number) => {
  const item = store.getState().bulkBooking.bookingData[position - 1]
  if (!item) return
  prepare(item)
  replaceAbove('TripsStack', 'ExploreStack', {
    screen: getScreenName(item.EntityType),
    params: { currentActiveBookingItem: position },
  })
}

export const openNextItem = (position: number) => {
  store.dispatch(goToNextStep())
  openStep(position + 1)
}

export const goToNextItem = (position: number) => {
  void increaseCurrentActiveCheckoutItemPosition()
  openNextItem(position)
}

/** Skips the item after `position`. */
export const skipNextItem = (position: number) => {
  void increaseCurrentActiveCheckoutItemPosition()
  void increaseCurrentActiveCheckoutItemPosition()
  store.dispatch(skipNextStep())
  openStep(position + 2)
}
