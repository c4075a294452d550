import { useState } from 'react'
import { Animated } from 'react-native'

import { normalize } from '@/ui/theme'

export const FULL_RADIUS = normalize(30)
const FLAT_AFTER = 100

/** Lower corners of a header, which turn square while the list below scrolls. */
export const useScrollBorderRadius = () => {
  const [scrollY] = useState(() => new Animated.Value(0))
  const [borderRadius] = useState(() =>
    scrollY.interpolate({ extrapolate: 'clamp', inputRange: [0, FLAT_AFTER], outputRange: [FULL_RADIUS, 0] }),
  )
  return { scrollY, borderRadius }
}
