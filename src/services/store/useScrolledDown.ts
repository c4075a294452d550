import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { useAppStore } from './hooks'
import { setTabBarVisible } from './tabBarSlice'

/** Scroll handler that hides the explore stack's tab bar on scrolling down. */
export const useScrolledDown = () => {
  const store = useAppStore()
  const lastOffset = useRef(0)

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // On iOS a list that bounces at its top reports negative offsets.
    const offset = Math.max(0, nativeEvent.contentOffset.y)
    if (offset > lastOffset.current && store.getState().tabBar.showTabBar) store.dispatch(setTabBarVisible(false))
    lastOffset.current = offset
  }
}
