import security from '@assets/marks/security.png'
import { Image } from 'expo-image'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles } from '@/screens/booking'
import { setSelectedRateType } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { rateContent } from '../carRates'
import { InfoPill } from '../InfoPill'
import { rentalCosts } from '../rentalCosts'
import type { CarTermsParams } from './CarRentalTerms'
import { openTerms } from './openTerms'

type Params = CarTermsParams & { IsDifferentDropOff?: boolean }

export const CarProtection: ScreenOf<Params> = ({ route: { params } }) => {
  const { IsDifferentDropOff = false, Locations, currentActiveBookingItem, searchReq } = params
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const { carListDetail, currentCarDetails } = useAppSelector(({ cars }) => cars)
  const { Total, days } = rentalCosts({ ...carListDetail, ...currentCarDetails }, 'I')

  const choose = (rateType: 'B' | 'I') => () => {
    dispatch(setSelectedRateType(rateType))
    openTerms(currentCarDetails, IsDifferentDropOff, { Locations, currentActiveBookingItem, searchReq })
  }

  return (
    <View style={styles.page}>
      <CheckoutHeader step={1} steps={4} title="Rental Car Protection" withoutPlan />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom || 10 }]}>
        <InfoPill text="Recommended for You" />
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Drive with rental car protection
        </Text>
        <View style={styles.card}>
          <View style={styles.head}>
            <Image source={security} style={styles.mark} />
            <Text h5 style={styles.white}>
              Inclusive
            </Text>
          </View>
          <View style={styles.body}>
            {rateContent(carListDetail, 'I').included.map(text => (
              <View key={text} style={styles.row}>
                <Icon color={colorPalette.success[900]} name="RadioChecked" size={normalize(24)} />
                <Text body_1 style={styles.text}>
                  {text}
                </Text>
              </View>
            ))}
            <View style={[styles.row, styles.total]}>
              <Text h5 style={[checkoutStyles.bold, styles.text]}>
                Total
              </Text>
              <View style={styles.amounts}>
                <Text h3 style={checkoutStyles.bold}>
                  {formatToDollar(Total / days)}
                </Text>
                <Text body_2 style={checkoutStyles.quiet}>{`Total: ${formatToDollar(Total)}`}</Text>
              </View>
            </View>
          </View>
        </View>
        <View style={styles.buttons}>
          <Button fullWidth onPress={choose('I')} text="Go with protection" />
          <Button fullWidth onPress={choose('B')} text="Go without Protection" type="secondary" />
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { flexGrow: 1, gap: normalize(14), padding: normalize(16) },
  white: { color: colorPalette.white, fontWeight: '700' },
  card: { backgroundColor: colorPalette.black[200], borderRadius: 15, overflow: 'hidden' },
  head: {
    alignItems: 'center',
    backgroundColor: colorPalette.navyBlue[900],
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(14),
  },
  mark: { height: normalize(28), width: normalize(28) },
  body: { gap: normalize(12), padding: normalize(14) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  text: { flex: 1 },
  total: { borderTopColor: colorPalette.black[300], borderTopWidth: 1, paddingTop: normalize(14) },
  amounts: { alignItems: 'flex-end' },
  buttons: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    marginTop: 'auto',
    paddingTop: normalize(10),
  },
})
