import { StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { normalize } from '@/ui/theme'

/** A line of text that is still loading. */
export const bar = (width: number, height: number) => (
  <Skeleton style={{ borderRadius: 5, height: normalize(height), maxWidth: '100%', width: normalize(width) }} />
)

/** Stands for the row of what a car offers. */
export const SpecBars = () => (
  <View style={styles.specs}>
    {[15, 23, 23, 35, 21, 45].map((width, index) => (
      <View key={index} style={styles.spec}>
        {bar(20, 20)}
        {bar(width, 14)}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  specs: { flexDirection: 'row', gap: normalize(16) },
  spec: { alignItems: 'center', gap: 4 },
})
