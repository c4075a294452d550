import { configureStore } from '@reduxjs/toolkit'

import { bookingApi } from '@/services/api/bookingApi'
import { hotelsApi } from '@/services/api/hotelsApi'
import { soicalApi } from '@/services/api/soicalApi'
import { tripsApi } from '@/services/api/tripsApi'

import { bookingSlice } from './bookingSlice'
import { staysSlice } from './staysSlice'
import { tabBarSlice } from './tabBarSlice'
import { tripPlanSlice } from './tripPlanSlice'
import { tripsSlice } from './tripsSlice'

// The copied tab bar holds functions and the navigation's own objects.
const notPlainData = ['tabBar.tabBarProps']

/** The one store of the app. It lives in memory only. */
export const store = configureStore({
  reducer: {
    [tripsApi.reducerPath]: tripsApi.reducer,
    [soicalApi.reducerPath]: soicalApi.reducer,
    [bookingApi.reducerPath]: bookingApi.reducer,
    [hotelsApi.reducerPath]: hotelsApi.reducer,
    trips: tripsSlice.reducer,
    stays: staysSlice.reducer,
    tabBar: tabBarSlice.reducer,
    booking: bookingSlice.reducer,
    tripPlan: tripPlanSlice.reducer,
  },
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({
      serializableCheck: { ignoredPaths: notPlainData, ignoredActions: ['tabBar/setTabBarProps'] },
      immutableCheck: { ignoredPaths: notPlainData },
    }).concat(
      tripsApi.middleware,
      soicalApi.middleware,
      bookingApi.middleware,
      hotelsApi.middleware,
    ),
})

export type AppStore = typeof store
export type RootState = ReturnType<typeof store.getState>
export type AppDispatch = typeof store.dispatch
