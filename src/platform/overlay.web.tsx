import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View, type ViewStyle } from 'react-native'

/** Lies over the whole page, open sheets too, and lets presses through where it shows nothing. */
export const Overlay = ({ children }: { children: ReactNode }) =>
  createPortal(
    <View aria-live="polite" pointerEvents="box-none" style={styles.layer}>
      {children}
    </View>,
    document.body,
  )

const styles = StyleSheet.create({
  // Sheets stand at 9999; clipped, so that what waits outside the page can't scroll it.
  layer: { inset: 0, overflow: 'clip', position: 'fixed', zIndex: 20000 } as unknown as ViewStyle,
})
