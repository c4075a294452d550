import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  label: string
  /** Nothing for what costs nothing. */
  amount?: string
  isBold?: boolean
  /** Says more of it, in small. */
  note?: string
}

/** What something costs. */
export const AmountRow = ({ label, amount, isBold = false, note }: Props) => (
  <View>
    <View style={styles.row}>
      <Text h6_1 style={[styles.label, isBold && checkoutStyles.bold]}>
        {label}
      </Text>
      {amount ? (
        <Text h6_1 style={isBold && checkoutStyles.bold}>
          {amount}
        </Text>
      ) : null}
    </View>
    {note ? (
      <Text body_2 style={checkoutStyles.quiet}>
        {note}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  label: { flex: 1 },
})
