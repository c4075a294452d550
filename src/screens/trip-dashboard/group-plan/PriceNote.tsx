import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import warning from '@assets/marks/alertRed.png'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const PriceNote = () => (
  <View style={styles.box}>
    <Image accessibilityLabel="" source={warning} style={styles.mark} tintColor={colorPalette.orange[900]} />
    <Text body_1 style={styles.text}>
      <Text style={styles.bold}>Please Note: </Text>
      These travel items are subject to availability and price change
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    backgroundColor: colorPalette.yellow[200],
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  mark: { height: normalize(20), width: normalize(20) },
  text: { flex: 1 },
  bold: { fontWeight: '700' },
})
