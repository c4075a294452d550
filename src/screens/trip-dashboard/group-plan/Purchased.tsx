import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import tickCircle from '@assets/marks/tick-circle.png'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/** Marks an item of the plan that the signed-in person has booked. */
export const Purchased = () => (
  <View style={styles.row}>
    <Image accessibilityLabel="" source={tickCircle} style={styles.tick} />
    <Text body_2 style={styles.text}>
      Purchased
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(4) },
  tick: { height: 16, width: 16 },
  text: { color: colorPalette.success[800], fontWeight: '600' },
})
