import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type TabBarState = {
  /** Shows the explore stack's copy of the tab bar. */
  showTabBar: boolean
  /** Props of the last rendered tab bar, for its copy. Empty until then. */
  tabBarProps: Partial<BottomTabBarProps>
}

const initialState: TabBarState = { showTabBar: false, tabBarProps: {} }

export const tabBarSlice = createSlice({
  name: 'tabBar',
  initialState,
  reducers: {
    setTabBarVisible: (state, { payload }: PayloadAction<boolean>) => {
      state.showTabBar = payload
    },
    setTabBarProps: (state, { payload }: PayloadAction<Partial<BottomTabBarProps>>) => ({
      ...state,
      // The store deep-freezes payloads, which would include navigation objects; it skips objects that are frozen
      // already.
      tabBarProps: Object.freeze({ ...payload }),
    }),
  },
})

export const { setTabBarVisible, setTabBarProps } = tabBarSlice.actions
