import tickCircle from '@assets/marks/tick-circle.png'
import { Image, StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

export const Purchased = () => (
  <View style={styles.row}>
    <Image accessible={false} source={tickCircle} style={styles.tick} />
    <Text body_2 style={styles.text}>
      Purchased
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(4) },
  tick: { height: normalize(18), width: normalize(18) },
  text: { color: colorPalette.success[800], fontWeight: '600' },
})
