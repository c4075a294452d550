import { StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

const lines = ['70%', '35%', '55%', '25%', '60%'] as const

const Card = () => (
  <View style={styles.card}>
    <Skeleton style={styles.picture} />
    <View style={styles.texts}>
      {lines.map(width => (
        <Skeleton key={width} style={[styles.line, { width }]} />
      ))}
    </View>
  </View>
)

export const StaysSkeleton = () => (
  <View accessible aria-busy aria-label="Loading the stays" role="progressbar" style={styles.list}>
    <Skeleton style={styles.count} />
    <Card />
    <Skeleton style={styles.strip} />
    <Card />
  </View>
)

const styles = StyleSheet.create({
  list: { backgroundColor: colorPalette.white, flex: 1, gap: 24, overflow: 'hidden', padding: normalize(16) },
  count: { alignSelf: 'center', borderRadius: 6, height: normalize(18), marginBottom: -8, width: '35%' },
  card: { borderColor: colorPalette.black[300], borderRadius: 15, borderWidth: 1, overflow: 'hidden' },
  strip: { height: 82 },
  picture: { height: normalize(185) },
  texts: { gap: normalize(12), height: 149, padding: normalize(14) },
  line: { borderRadius: 6, height: normalize(13) },
})
