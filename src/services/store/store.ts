import { configureStore } from '@reduxjs/toolkit'

import { activitiesApi } from '@/services/api/activitiesApi'
import { bookingApi } from '@/services/api/bookingApi'
import { carsApi } from '@/services/api/carsApi'
import { hotelsApi } from '@/services/api/hotelsApi'
import { soicalApi } from '@/services/api/soicalApi'
import { tripsApi } from '@/services/api/tripsApi'
import { wenlowApi } from '@/services/api/wenlowApi'

import { activitiesSlice } from './activitiesSlice'
import { bookingSlice } from './bookingSlice'
import { bulkBookingSlice } from './bulkBookingSlice'
import { carsSlice } from './carsSlice'
import { flightFilterSlice } from './flightFilterSlice'
import { flightsSlice } from './flightsSlice'
import { staysSlice } from './staysSlice'
import { tabBarSlice } from './tabBarSlice'
import { tripPlanSlice } from './tripPlanSlice'
import { tripsSlice } from './tripsSlice'

// The copied tab bar holds functions and the navigation's own objects.
const notPlainData = ['tabBar.tabBarProps']

/** The one store of the app. It lives in memory only. */
export const store = configureStore({
  // Payment calls carry card data, and developer tools would list them.
  devTools: false,
  reducer: {
    [wenlowApi.reducerPath]: wenlowApi.reducer,
    [tripsApi.reducerPath]: tripsApi.reducer,
    [soicalApi.reducerPath]: soicalApi.reducer,
    [carsApi.reducerPath]: carsApi.reducer,
    [bookingApi.reducerPath]: bookingApi.reducer,
    [hotelsApi.reducerPath]: hotelsApi.reducer,
    flights: flightsSlice.reducer,
    flightFilter: flightFilterSlice.reducer,
    [activitiesApi.reducerPath]: activitiesApi.reducer,
    activities: activitiesSlice.reducer,
    trips: tripsSlice.reducer,
    stays: staysSlice.reducer,
    tabBar: tabBarSlice.reducer,
    booking: bookingSlice.reducer,
    cars: carsSlice.reducer,
    bulkBooking: bulkBookingSlice.reducer,
    tripPlan: tripPlanSlice.reducer,
  },
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({
      serializableCheck: { ignoredPaths: notPlainData, ignoredActions: ['tabBar/setTabBarProps'] },
      immutableCheck: { ignoredPaths: notPlainData },
    }).concat(
      wenlowApi.middleware,
      tripsApi.middleware,
      soicalApi.middleware,
      carsApi.middleware,
      bookingApi.middleware,
      activitiesApi.middleware,
      hotelsApi.middleware,
    ),
})

export type AppStore = typeof store
export type RootState = ReturnType<typeof store.getState>
export type AppDispatch = typeof store.dispatch
