/*
 * Draws a bar whose inner part is `filled` percent wide and reports the same number to screen
 * readers, on a scale from 0 to 100.
 */
import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** `filled` in percent. */
export const ProgressBar = ({ filled }: { filled: number }) => (
  <View
    accessible
    aria-label="Progress"
    aria-valuemax={100}
    aria-valuemin={0}
    aria-valuenow={filled}
    role="progressbar"
    style={styles.track}
  >
    <View style={[styles.fill, { width: `${filled}%` }]} />
  </View>
)

/**
 * Shared, so that the fill has the height and corners of its track.
 */
const bar = { borderRadius: normalize(10), height: normalize(4) }

const styles = StyleSheet.create({
  track: { ...bar, backgroundColor: colorPalette.black[300], overflow: 'hidden', width: '100%' },
  fill: { ...bar, backgroundColor: colorPalette.orange[900] },
})
