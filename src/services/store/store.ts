import { configureStore } from '@reduxjs/toolkit'

import { tabBarSlice } from './tabBarSlice'

// The copied tab bar holds functions and the navigation's own objects.
const notPlainData = ['tabBar.tabBarProps']

/** The one store of the app. It lives in memory only. */
export const store = configureStore({
  reducer: {
    tabBar: tabBarSlice.reducer,
  },
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({
      serializableCheck: { ignoredPaths: notPlainData, ignoredActions: ['tabBar/setTabBarProps'] },
      immutableCheck: { ignoredPaths: notPlainData },
    }),
})

export type AppStore = typeof store
export type RootState = ReturnType<typeof store.getState>
export type AppDispatch = typeof store.dispatch
