import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type TurningProps = { durationMs: number; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** Rotates endlessly. A CSS animation stays smooth while scripts are busy. */
export const Turning = ({ durationMs, style, children }: TurningProps) => (
  <View style={[styles.turning, { animationDuration: `${durationMs}ms` }, style]}>{children}</View>
)

const styles = StyleSheet.create({
  turning: {
    animationIterationCount: 'infinite',
    animationKeyframes: { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
  },
})
