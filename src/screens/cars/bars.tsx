import { StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

/** Placeholder for a line of text. */
export const bar = (width: number, height: number) => (
  <Skeleton style={{ borderRadius: 5, height: normalize(height), maxWidth: '100%', width: normalize(width) }} />
)

/** Placeholders for the specs, the branch, the company logo and the prices. */
export const CarBars = () => (
  <>
    <View style={styles.specs}>
      {[15, 23, 23, 35, 21, 45].map((width, index) => (
        <View key={index} style={styles.spec}>
          {bar(20, 20)}
          {bar(width, 14)}
        </View>
      ))}
    </View>
    <View style={styles.lines}>
      {bar(292, 14)}
      {bar(128, 14)}
      {bar(142, 14)}
    </View>
    <View style={styles.foot}>
      {bar(73, 27)}
      <View style={[styles.lines, styles.prices]}>
        {bar(65, 20)}
        {bar(89, 14)}
        {bar(106, 14)}
      </View>
    </View>
  </>
)

/**
 * `flexShrink` lets a column of bars give way on a narrow screen. Together with the bars' own
 * `maxWidth`, this keeps the 292 wide one inside its parent.
 */
const styles = StyleSheet.create({
  specs: { flexDirection: 'row', gap: normalize(16) },
  spec: { alignItems: 'center', gap: 4 },
  lines: { flexShrink: 1, gap: normalize(10) },
  foot: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: normalize(14),
  },
  prices: { alignItems: 'flex-end' },
})
