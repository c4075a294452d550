import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles } from '@/screens/booking'
import { formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { rateName } from '../carRates'
import { rentalCosts } from '../rentalCosts'
import { AmountRow } from './AmountRow'
import type { CarTermsParams } from './CarRentalTerms'
import { useChosenCar } from './useChosenCar'

export const CarDropoffFee: ScreenOf<CarTermsParams> = ({ route: { params } }) => {
  const { Locations, currentActiveBookingItem, searchReq } = params
  const { car, rateType } = useChosenCar(Locations)
  const { days, Total, oneWayFee } = rentalCosts(car, rateType)
  const openSummary = () =>
    openScreen('ExploreStack', {
      screen: 'CarRentalTerms',
      params: { Locations, currentActiveBookingItem, searchReq },
    })

  return (
    <View style={styles.page}>
      <CheckoutHeader step={1} steps={4} title="One Way Fee Applies" withoutPlan />
      <ScrollView contentContainerStyle={styles.content}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Estimate with One way Fee
        </Text>
        <Text h6_1>
          For this rental the estimated one way fee is <Text style={styles.fee}>{formatToDollar(oneWayFee)}</Text>.
          Which will be paid locally (not included in rental rate below).
        </Text>
        <View style={styles.rows}>
          <AmountRow amount={formatToDollar(Total)} label={`${rateName(rateType)} (${counted(days, 'day')})`} />
          <AmountRow amount={formatToDollar(oneWayFee)} label="One Way Fee" variant="quiet" />
        </View>
        <AmountRow amount={formatToDollar(Total)} label="Total rental price" variant="bold" />
      </ScrollView>
      <ScreenFooter>
        <Button fullWidth onPress={openSummary} text="Accept & Continue" />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(16), padding: normalize(16), paddingTop: normalize(24) },
  fee: { color: colorPalette.orange[900], fontWeight: '700' },
  rows: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(12),
    paddingVertical: normalize(16),
  },
})
