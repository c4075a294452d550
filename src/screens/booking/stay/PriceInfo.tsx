import { StyleSheet, View } from 'react-native'

import type { PackagePrice } from '@/services/records/hotels'
import { amountWithoutTax, formatToDollar } from '@/services/utils/prices'
import { counted, formatUnderscoresToTitle } from '@/services/utils/texts'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { dueAtHotel } from './feesOfRooms'

type Props = {
  numberOfNights: number
  Price?: Partial<PackagePrice>
  numberOfRooms?: number
  /** Fees of the booked rooms, used when the price has none. */
  AdditionalTaxesAndFees?: PackagePrice['TaxesAndFees']
}

export const PriceInfo = ({ numberOfNights, Price, numberOfRooms = 1, AdditionalTaxesAndFees }: Props) => {
  if (!Price) return null
  const { FinalPriceWithTax = 0, FinalTax = 0, TaxesAndFees } = Price
  const own = dueAtHotel(TaxesAndFees)
  const fees = own.length ? own : dueAtHotel(AdditionalTaxesAndFees)

  return (
    <>
      <View style={checkoutStyles.section}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Price details
        </Text>
        <View style={styles.rows}>
          <View style={styles.row}>
            <Text h6_1 style={styles.name}>
              {`${counted(numberOfRooms, 'Room')} × ${numberOfNights} Night(s)`}
            </Text>
            <Text h6_1>{formatToDollar(amountWithoutTax(FinalPriceWithTax, FinalTax))}</Text>
          </View>
          <View style={styles.row}>
            <Text h6_1 style={styles.name}>
              Taxes and fees *
            </Text>
            <Text h6_1>{formatToDollar(FinalTax, true)}</Text>
          </View>
        </View>
        <View style={checkoutStyles.rule} />
        <View style={styles.row}>
          <Text h5 style={[checkoutStyles.bold, styles.name]}>
            Total price
          </Text>
          <View style={styles.total}>
            <Text h5 style={checkoutStyles.bold}>
              {formatToDollar(FinalPriceWithTax, true)}
            </Text>
            <Text body_2 style={checkoutStyles.quiet}>
              All prices are in USD
            </Text>
          </View>
        </View>
        <Text body_1 style={[checkoutStyles.quiet, styles.note]}>
          Rates are quoted in US dollars. Taxes and fees due at the property are calculated based on current exchange
          rates and must be paid in the local currency.
        </Text>
      </View>
      {fees.length ? (
        <View style={checkoutStyles.section}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            Additional Fees
          </Text>
          <Text body_1 style={checkoutStyles.quiet}>
            Payable at property
          </Text>
          <View style={styles.rows}>
            {fees.map(({ FeeTitle, Value }, index) => (
              <View key={index} style={styles.row}>
                <Text h6_1 style={styles.name}>
                  {formatUnderscoresToTitle(FeeTitle)}
                </Text>
                <Text h6_1>{formatToDollar(Value, true)}</Text>
              </View>
            ))}
          </View>
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  rows: { gap: normalize(8), marginTop: normalize(14) },
  row: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  name: { flex: 1 },
  total: { alignItems: 'flex-end', gap: normalize(4) },
  note: { marginTop: normalize(14) },
})
