import { StyleSheet, View } from 'react-native'

import { HotelDeals } from '@/screens/stays'
import { getDealsDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/** Stands between the trip cards and reaches to both edges of the screen. */
export const TripsDeals = () => (
  <View style={styles.deals}>
    <View style={styles.heading}>
      <Text h4 role="heading" style={styles.title}>
        Amazing Deals
      </Text>
      <Text h6>{`Showing deals for: ${getDealsDate()}`}</Text>
    </View>
    <HotelDeals />
  </View>
)

const styles = StyleSheet.create({
  deals: { gap: normalize(14), marginHorizontal: -normalize(18) },
  heading: { gap: normalize(2), paddingHorizontal: normalize(18) },
  title: { color: colorPalette.orange[900], fontWeight: '700' },
})
