import { StyleSheet, View } from 'react-native'

import { checkoutStyles, RefundAmount } from '@/screens/booking'
import { amountWithoutTax, formatAmount, formatToDollar, roundToCents } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { type Rental, rentalCosts } from '../rentalCosts'
import { AmountRow } from './AmountRow'
import { ExtraRows } from './ExtraRows'

type Props = {
  car: Rental
  amount: number | string
  /** Only for cancelled bookings. */
  refund?: number
}

const LOCALLY = '(Fees paid locally)'

export const PaymentDetails = ({ car, amount, refund }: Props) => {
  const { oneWayFee, fees } = rentalCosts(car, '')
  const total = Number(amount) || 0
  const tax = roundToCents((total * Math.max(0, Number(car.TaxPercent) || 0)) / 100)
  return (
    <View style={[checkoutStyles.section, styles.rows]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Payment Details
      </Text>
      <AmountRow
        amount={formatToDollar(amountWithoutTax(total, tax))}
        label={`${car.Name ?? ''} or similar(${car.Class ?? ''})`}
      />
      {oneWayFee > 0 ? (
        <AmountRow amount={formatToDollar(oneWayFee)} label={`Drop Fee${LOCALLY}`} variant="quiet" />
      ) : null}
      <ExtraRows suffix={` ${LOCALLY}`} variant="quiet" rental={car} />
      {fees.map(({ Description = '', Amount, Currency }, index) => (
        <AmountRow
          amount={formatAmount(Amount, Currency)}
          key={index}
          label={`${Description} ${LOCALLY}`}
          variant="quiet"
        />
      ))}
      <AmountRow amount={formatToDollar(tax)} label="Taxes & Fees" />
      <View style={styles.rule} />
      <AmountRow amount={formatToDollar(total)} label="Total Price(USD):" variant="bold" />
      {refund === undefined ? null : <RefundAmount amount={refund} />}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { gap: normalize(12) },
  rule: { backgroundColor: colorPalette.black[300], height: 1 },
})
