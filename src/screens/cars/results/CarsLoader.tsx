import { ScrollView, StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

import { bar, SpecBars } from '../bars'

/** The shape of the cards while cars are searched for. */
export const CarsLoader = () => (
  <ScrollView
    aria-busy
    aria-label="Searching for cars"
    contentContainerStyle={styles.list}
    showsVerticalScrollIndicator={false}
  >
    {[0, 1].map(card => (
      <View key={card} style={styles.card}>
        <View style={styles.row}>
          <View style={styles.lines}>
            {bar(80, 25)}
            {bar(126, 18)}
            {bar(65, 14)}
          </View>
          <Skeleton style={styles.picture} />
        </View>
        <SpecBars />
        <View style={styles.lines}>
          {bar(292, 14)}
          {bar(128, 14)}
          {bar(142, 14)}
        </View>
        <View style={[styles.row, styles.foot]}>
          {bar(73, 27)}
          <View style={[styles.lines, styles.prices]}>
            {bar(65, 20)}
            {bar(89, 14)}
            {bar(106, 14)}
          </View>
        </View>
      </View>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  list: { gap: normalize(20), padding: normalize(16), paddingTop: normalize(48) },
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    gap: normalize(18),
    minHeight: normalize(360),
    padding: normalize(14),
  },
  row: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  lines: { flexShrink: 1, gap: normalize(10) },
  prices: { alignItems: 'flex-end' },
  picture: { borderRadius: 10, height: normalize(86), width: normalize(140) },
  foot: { borderTopColor: colorPalette.black[300], borderTopWidth: 1, marginTop: 'auto', paddingTop: normalize(14) },
})
