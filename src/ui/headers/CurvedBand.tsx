import { Animated, type ColorValue, StyleSheet } from 'react-native'

import { SCREEN_WIDTH } from '@/ui/theme'

import { FULL_RADIUS } from './useScrollBorderRadius'

type Props = {
  color: ColorValue
  /** Of `useScrollBorderRadius`. */
  borderRadius: Animated.AnimatedInterpolation<number>
}

/** Fills a header whose lower corners join into one wide curve: two quarter circles, stretched to the screen's width. */
export const CurvedBand = ({ color, borderRadius }: Props) => (
  <Animated.View
    style={[
      styles.band,
      { backgroundColor: color, borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius },
    ]}
  />
)

const BAND_WIDTH = 2 * FULL_RADIUS

const styles = StyleSheet.create({
  band: {
    bottom: 0,
    left: (SCREEN_WIDTH - BAND_WIDTH) / 2,
    position: 'absolute',
    top: 0,
    transform: [{ scaleX: SCREEN_WIDTH / BAND_WIDTH }],
    width: BAND_WIDTH,
  },
})
