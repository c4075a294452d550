import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'

export const FreeCancellation = ({ until, refundWord }: { until: string; refundWord: string }) => (
  <View style={[checkoutStyles.section, styles.box]}>
    <Icon color={colorPalette.success[800]} name="Calendar" size={normalize(32)} />
    <View style={styles.texts}>
      <Text h6 style={checkoutStyles.bold}>
        {until}
      </Text>
      <Text body_1>
        {`You can change or cancel this stay for a ${refundWord} refund if plans change. Because flexibility matters.`}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: normalize(12) },
  texts: { flex: 1, gap: normalize(4) },
})
