import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const OrLine = () => (
  <View style={styles.divider}>
    <View style={styles.line} />
    <Text body_2 style={styles.or}>
      AND / OR
    </Text>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  divider: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  line: { backgroundColor: colorPalette.black[300], flex: 1, height: 1 },
  or: { color: colorPalette.black[500] },
})
