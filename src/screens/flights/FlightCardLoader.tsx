/*
 * Draws a placeholder in the layout of `FlightCard`, built from grey bars on the same
 * `flightPanel`, for the time a search is running.
 */
import { StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { flightPanel } from './flightPanel'

/**
 * Sizes are given unscaled and go through `normalize` here, so callers must not scale them first.
 * `bar(66)` has the default height of 14, `bar(56, 12)` is lower.
 */
const bar = (width: number, height = 14) => (
  <Skeleton style={{ borderRadius: 6, height: normalize(height), width: normalize(width) }} />
)

export const FlightCardLoader = () => (
  <View style={[flightPanel, styles.card]}>
    <View style={styles.row}>
      <Skeleton style={styles.logo} />
      <View style={styles.texts}>
        {bar(130)}
        {bar(56, 12)}
      </View>
    </View>
    <View style={styles.way}>
      <View style={styles.texts}>
        {bar(66)}
        {bar(32, 12)}
      </View>
      {bar(84, 8)}
      <View style={[styles.texts, styles.arrival]}>
        {bar(66)}
        {bar(32, 12)}
      </View>
    </View>
    {bar(90, 12)}
    {bar(180, 20)}
  </View>
)

/**
 * The width is set explicitly as the screen less 16 scaled units on each side. The logo has the
 * unscaled 30 by 30 of the real card, and a radius of 15 makes it a circle.
 */
const styles = StyleSheet.create({
  card: { gap: normalize(14), width: SCREEN_WIDTH - 2 * normalize(16) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  logo: { borderRadius: 15, height: 30, width: 30 },
  texts: { gap: normalize(6) },
  way: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  arrival: { alignItems: 'flex-end' },
})
