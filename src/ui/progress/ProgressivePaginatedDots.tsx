/*
 * Draws a centred row of dots, one for each page, of which only the number matters, not the
 * content.
 */
import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** Dots are filled up to the current page. */
export const ProgressivePaginatedDots = ({ pages, activePage }: { pages: unknown[]; activePage: number }) => (
  <View accessible aria-label={`${activePage + 1} of ${pages.length}`} role="img" style={styles.row}>
    {pages.map((_, index) => (
      <View key={index} style={[styles.dot, index <= activePage && styles.done]} />
    ))}
  </View>
)

/**
 * `done` comes after `dot` and replaces its colour. An `activePage` of 2 among five pages fills
 * three dots and reads "3 of 5".
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, justifyContent: 'center' },
  dot: { backgroundColor: colorPalette.black[300], borderRadius: 100, height: normalize(12), width: normalize(12) },
  done: { backgroundColor: colorPalette.orange[900] },
})
