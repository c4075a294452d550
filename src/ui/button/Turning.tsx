import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'

type TurningProps = { durationMs: number; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** Rotates endlessly. */
export const Turning = ({ durationMs, style, children }: TurningProps) => {
  const [turn] = useState(() => new Animated.Value(0))

  useEffect(() => {
    turn.setValue(0)
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: durationMs, easing: Easing.linear, useNativeDriver: true }),
    )
    turning.start()
    return () => turning.stop()
  }, [durationMs, turn])

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>
}
