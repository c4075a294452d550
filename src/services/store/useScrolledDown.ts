import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { useAppStore } from './hooks'
import { setTabBarVisible } from './tabBarSlice'

/** A scroll handler that hides the explore stack's tab bar as soon as the person scrolls down. */
export const useScrolledDown = () => {
  const store = useAppStore()
  const lastOffset = useRef(0)

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y
    if (offset > lastOffset.current && store.getState().tabBar.showTabBar) store.dispatch(setTabBarVisible(false))
    lastOffset.current = offset
  }
}
