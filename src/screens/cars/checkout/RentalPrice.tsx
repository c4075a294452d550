import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { formatAmount, formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { type RateType, rateName } from '../carRates'
import { RateList } from '../RateList'
import { type Rental, rentalCosts } from '../rentalCosts'
import { AmountRow } from './AmountRow'
import { ExtraRows } from './ExtraRows'

type Props = {
  rental: Rental
  rateType: RateType
  withCents?: boolean
}

export const RentalPrice = ({ rental, rateType, withCents = false }: Props) => {
  const costs = rentalCosts(rental, rateType)
  const dollars = (amount: number) => formatToDollar(amount, withCents)
  return (
    <>
      <View style={checkoutStyles.section}>
        <Text h4 role="heading" style={[checkoutStyles.heading, styles.heading]}>
          {rateName(rateType)}
        </Text>
        <RateList car={rental} rateType={rateType} />
      </View>
      {costs.hasLocalFees ? (
        <View style={[checkoutStyles.section, styles.rows]}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            Fees Paid Locally
          </Text>
          {costs.oneWayFee > 0 ? (
            <AmountRow amount={formatToDollar(costs.oneWayFee)} label="One way Fee (Estimate)" />
          ) : null}
          <ExtraRows rental={rental} />
          {costs.youngDriverFees.map(({ Description = '', Amount, Currency }, index) => (
            <AmountRow amount={formatAmount(Amount, Currency)} key={index} label={Description} />
          ))}
        </View>
      ) : null}
      <View style={[checkoutStyles.section, styles.rows]}>
        <View>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            Price Summary
          </Text>
          <Text body_1 style={checkoutStyles.quiet}>
            {rateName(rateType)}
          </Text>
        </View>
        <AmountRow
          amount={dollars(costs.TotalWithoutTax)}
          label={`${counted(costs.days, 'Day')} x ${dollars(costs.perDay)}`}
        />
        <AmountRow amount={dollars(costs.Tax)} label="Taxes & Fees" />
        {costs.hasLocalFees ? (
          <AmountRow amount={dollars(costs.Total)} label="Due Now" variant="bold" note={rateName(rateType)} />
        ) : null}
        <View style={styles.rule} />
        <AmountRow amount={dollars(costs.Total)} label="Total rental price" variant="bold" />
        <View style={styles.note}>
          <Text body_2>
            The above amount(excluding fees paid locally) will be charged to the credit card once the order is
            submitted.
          </Text>
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: { marginBottom: normalize(14) },
  rows: { gap: normalize(12) },
  rule: { backgroundColor: colorPalette.black[300], height: 1 },
  note: { backgroundColor: colorPalette.yellow[200], borderRadius: 10, padding: normalize(12) },
})
