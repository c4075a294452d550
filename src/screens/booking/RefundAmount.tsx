import { StyleSheet, View } from 'react-native'

import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const RefundAmount = ({ amount }: { amount: number | undefined }) => (
  <View style={styles.refund}>
    <Text h6 style={styles.text}>
      Refund amount
    </Text>
    <Text h6 style={styles.text}>
      {formatToDollar(amount)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  refund: {
    backgroundColor: colorPalette.info[300],
    borderRadius: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: normalize(14),
  },
  text: { color: colorPalette.info[900], fontWeight: '600' },
})
