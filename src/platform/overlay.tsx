import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Lies over whatever stands before it, and lets presses through where it shows nothing. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <View aria-live="polite" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
)
