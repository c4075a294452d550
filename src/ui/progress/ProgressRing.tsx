/*
 * Draws a ring that moves to a new share within two seconds, with the children in its middle. A
 * single animated value drives both halves: the right one turns during the first half of the
 * range, the left one during the second. Screen readers get the final percentage at once, without
 * the animation.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, type ColorValue, Easing, Platform, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

type ProgressRingProps = {
  /** From 0 to 1. */
  share: number
  color?: ColorValue
  trackColor?: ColorValue
  /** Centred in the ring. */
  children?: ReactNode
}

const RADIUS = 25
const DURATION_MS = 2000

/**
 * The turning layer has the full size of the ring, so that it rotates about the ring's centre.
 */
const size = { height: RADIUS * 2, width: RADIUS * 2 }
const halfSize = { height: RADIUS * 2, width: RADIUS }
/**
 * The border lies inside the size, which leaves an opening 50 - 2 × 7 = 36 wide for the children.
 */
const ring = { ...size, borderRadius: RADIUS, borderWidth: 7 }

/** Fills clockwise from the top: two half rings, each of which rotates out from behind its own half. */
export const ProgressRing = ({
  share,
  color = colorPalette.orange[900],
  trackColor = colorPalette.black[200],
  children,
}: ProgressRingProps) => {
  // Created once and kept between renders, so a new share continues from the present angle.
  const [turn] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    // The web has no native driver.
    const useNativeDriver = Platform.OS !== 'web'
    Animated.timing(turn, { toValue: share, duration: DURATION_MS, easing, useNativeDriver }).start()
  }, [share, turn])

  const half = (isRight: boolean) => {
    // At 0.25 the right half stands at 90° and the left at 0°; at 0.75 they stand at 180° and 90°.
    // Without `clamp`, the left one would be at -90° for 0.25.
    const rotate = turn.interpolate({
      inputRange: isRight ? [0, 0.5] : [0.5, 1],
      outputRange: ['0deg', '180deg'],
      extrapolate: 'clamp',
    })
    // The outer view is a window on one half of the ring. The coloured half ring starts on the
    // opposite side, where the window cuts it off, and turns into view.
    return (
      <View style={[styles.half, halfSize, isRight ? styles.right : styles.left]}>
        <Animated.View style={[styles.turning, size, { left: isRight ? -RADIUS : 0, transform: [{ rotate }] }]}>
          <View style={[styles.half, halfSize, isRight ? styles.left : styles.right]}>
            <View style={[styles.turning, ring, { borderColor: color, left: isRight ? 0 : -RADIUS }]} />
          </View>
        </Animated.View>
      </View>
    )
  }

  return (
    <View
      aria-label="Progress"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(share * 100)}
      role="progressbar"
      style={[styles.ring, size]}
    >
      <View style={[styles.turning, ring, { borderColor: trackColor }]} />
      {half(true)}
      {half(false)}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  turning: { position: 'absolute' },
  half: { overflow: 'hidden', position: 'absolute', top: 0 },
  left: { left: 0 },
  right: { right: 0 },
})
