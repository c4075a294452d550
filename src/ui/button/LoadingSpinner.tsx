import { type ColorValue, StyleSheet, View } from 'react-native'

import { normalize } from '@/ui/theme/normalizeWidth'

import { Turning } from './Turning'

type LoadingSpinnerProps = {
  color?: ColorValue
  durationMs?: number
}

export const LoadingSpinner = ({ color, durationMs = 1000 }: LoadingSpinnerProps) => (
  <View accessible aria-label="Loading" role="progressbar" style={styles.spinner}>
    <View style={[styles.ring, styles.track, { borderColor: color }]} />
    <Turning durationMs={durationMs} style={[styles.ring, styles.arc, { borderTopColor: color }]} />
  </View>
)

const SIZE = normalize(24)

const styles = StyleSheet.create({
  spinner: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', zIndex: 100, elevation: 1 },
  ring: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2, borderWidth: 3 },
  track: { opacity: 0.25 },
  arc: { borderColor: 'transparent' },
})
