import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type TabBarState = {
  /** The explore stack shows its copy of the tab bar. */
  showTabBar: boolean
  /** What the tab bar last drew itself from; the copy is drawn from the same. Empty until then. */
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
      // The store freezes what it holds, down to the navigation's own objects. It stops at a record already frozen.
      tabBarProps: Object.freeze({ ...payload }),
    }),
  },
})

export const { setTabBarVisible, setTabBarProps } = tabBarSlice.actions
