import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export type AmountRowProps = {
  label: string
  /** Nothing for what costs nothing. */
  amount?: string
  /** Bold for sums, quiet for what isn't in the sum that follows. */
  look?: 'bold' | 'quiet'
  /** Says more of it, in small. */
  note?: string
}

export const AmountRow = ({ label, amount, look, note }: AmountRowProps) => (
  <View>
    <View style={styles.row}>
      <Text h6_1 style={[styles.label, look && checkoutStyles[look]]}>
        {label}
      </Text>
      {amount ? (
        <Text h6_1 style={look && checkoutStyles[look]}>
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
