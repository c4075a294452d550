/*
 * Draws a count bar and four empty cards in place of the activity results. The whole list is one
 * progressbar element for screen readers, and overflow is hidden so that cards beyond the screen
 * are cut off.
 */
import { StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * The widths also serve as React keys, so each must occur once.
 */
const lines = ['80%', '45%', '35%', '55%'] as const

export const ActivityResultsLoader = () => (
  <View accessible aria-busy aria-label="Loading the activities" role="progressbar" style={styles.list}>
    <Skeleton style={[styles.block, styles.count]} />
    {[1, 2, 3, 4].map(card => (
      <View key={card} style={styles.card}>
        <Skeleton style={[styles.block, styles.picture]} />
        <View style={styles.texts}>
          {lines.map(width => (
            <Skeleton key={width} style={[styles.block, styles.line, { width }]} />
          ))}
          <Skeleton style={[styles.block, styles.price]} />
        </View>
      </View>
    ))}
  </View>
)

/**
 * Picture height, radius and text padding repeat the values in ActivityCard, so change them
 * together. The count's margin of -8 reduces the gap of 24 to 16 before the first card.
 */
const styles = StyleSheet.create({
  list: { flex: 1, gap: 24, overflow: 'hidden', paddingVertical: normalize(16) },
  block: { backgroundColor: colorPalette.black[200] },
  count: { alignSelf: 'center', borderRadius: 6, height: normalize(18), marginBottom: -8, width: '35%' },
  card: { borderColor: colorPalette.black[300], borderRadius: 15, borderWidth: 1, overflow: 'hidden' },
  picture: { height: normalize(182) },
  texts: { gap: normalize(12), padding: normalize(14) },
  line: { borderRadius: 6, height: normalize(13) },
  price: { alignSelf: 'flex-end', borderRadius: 6, height: normalize(24), width: '30%' },
})
