import { combineSlices, configureStore, type UnknownAction } from '@reduxjs/toolkit'

import { activitiesSlice } from './activitiesSlice'
import { bookingSlice } from './bookingSlice'
import { bulkBookingSlice } from './bulkBookingSlice'
import { caches } from './caches'
import { carsSlice } from './carsSlice'
import { flightFilterSlice } from './flightFilterSlice'
import { flightsSlice } from './flightsSlice'
import { signedOut } from './signedOut'
import { staysSlice } from './staysSlice'
import { tabBarSlice } from './tabBarSlice'
import { tripPlanSlice } from './tripPlanSlice'
import { tripsSlice } from './tripsSlice'

const combined = combineSlices(
  ...caches,
  activitiesSlice,
  bookingSlice,
  bulkBookingSlice,
  carsSlice,
  flightFilterSlice,
  flightsSlice,
  staysSlice,
  tabBarSlice,
  tripPlanSlice,
  tripsSlice,
)

export type RootState = ReturnType<typeof combined>

/** Caches are reset by their own actions, which also cancel running queries. */
const cachesOf = (state: RootState): Partial<RootState> =>
  Object.fromEntries(caches.map(({ reducerPath }) => [reducerPath, state[reducerPath]]))

export const rootReducer = (state: RootState | undefined, action: UnknownAction) =>
  combined(state && signedOut.match(action) ? cachesOf(state) : state, action)

// The copied tab bar props contain functions and navigation objects.
const notPlainData = ['tabBar.tabBarProps']

/** The store is not persisted. */
export const store = configureStore({
  // Developer tools would list payment requests with card data.
  devTools: false,
  reducer: rootReducer,
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({
      serializableCheck: { ignoredPaths: notPlainData, ignoredActions: ['tabBar/setTabBarProps'] },
      immutableCheck: { ignoredPaths: notPlainData },
    }).concat(caches.map(({ middleware }) => middleware)),
})

export type AppStore = typeof store
export type AppDispatch = typeof store.dispatch
