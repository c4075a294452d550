import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Covers its siblings, but lets presses through where it is empty. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <View aria-live="polite" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
)
