import { ScrollView, StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { normalize } from '@/ui/theme'

import { bar, CarBars } from '../bars'
import { carPanel } from '../carPanel'

export const CarsLoader = () => (
  <ScrollView
    accessible
    aria-busy
    aria-label="Searching for cars"
    contentContainerStyle={styles.list}
    showsVerticalScrollIndicator={false}
  >
    {[0, 1].map(card => (
      <View key={card} style={[carPanel, styles.card]}>
        <View style={styles.row}>
          <View style={styles.lines}>
            {bar(80, 25)}
            {bar(126, 18)}
            {bar(65, 14)}
          </View>
          <Skeleton style={styles.picture} />
        </View>
        <CarBars />
      </View>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  list: { gap: normalize(20), padding: normalize(16), paddingTop: normalize(48) },
  card: { height: normalize(400), justifyContent: 'space-between', padding: normalize(14) },
  row: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  lines: { flexShrink: 1, gap: normalize(10) },
  picture: { borderRadius: 10, height: normalize(86), width: normalize(140) },
})
