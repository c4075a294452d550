import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export type AmountRowProps = {
  label: string
  /** Absent for free extras. */
  amount?: string
  /** Bold for totals, quiet for amounts that are not part of the total. */
  variant?: 'bold' | 'quiet'
  /** Small text below the label. */
  note?: string
}

export const AmountRow = ({ label, amount, variant, note }: AmountRowProps) => (
  <View>
    <View style={styles.row}>
      <Text h6_1 style={[styles.label, variant && checkoutStyles[variant]]}>
        {label}
      </Text>
      {amount ? (
        <Text h6_1 style={variant && checkoutStyles[variant]}>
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
