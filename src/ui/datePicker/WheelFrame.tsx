import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

import { ROW_HEIGHT, VISIBLE_ROWS } from './Wheel'

/** Wheels side by side with a common selection band. */
export const WheelFrame = ({ label, children }: { label: string; children: ReactNode }) => (
  <View aria-label={label} role="group" style={styles.wheels}>
    <View style={styles.band} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: ROW_HEIGHT * VISIBLE_ROWS },
  band: {
    backgroundColor: colorPalette.black[200],
    borderRadius: 10,
    height: ROW_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
    top: Math.floor(VISIBLE_ROWS / 2) * ROW_HEIGHT,
  },
})
