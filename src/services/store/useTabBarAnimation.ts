import { useEffect, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { useAppSelector } from './hooks'

export const TAB_BAR_SLIDE_MS = 300
const OUT_OF_SIGHT = 100
const easeOut = Easing.bezier(0, 0, 0.58, 1)

/** Offset of the explore stack's tab bar: 0 visible, 100 hidden. */
export const useTabBarAnimation = () => {
  const showTabBar = useAppSelector(state => state.tabBar.showTabBar)
  const [offset] = useState(() => new Animated.Value(OUT_OF_SIGHT))

  useEffect(() => {
    Animated.timing(offset, {
      toValue: showTabBar ? 0 : OUT_OF_SIGHT,
      duration: TAB_BAR_SLIDE_MS,
      easing: easeOut,
      useNativeDriver: Platform.OS !== 'web',
    }).start()
  }, [offset, showTabBar])

  return offset
}
