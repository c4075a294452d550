import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { useClockValue } from '@/platform/useClockValue'
import { useRefresh } from '@/platform/useRefresh'
import { useGetHotelDealsQuery } from '@/services/api/hotelsApi'
import { getDealsDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { HotelDeals } from './HotelDeals'

/** Needs the full width of the screen. */
export const AmazingDeals = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const days = useClockValue(getDealsDate)
  const { currentData, error, refetch } = useGetHotelDealsQuery(days)
  // Deals stay cached; only a failed request is repeated.
  useRefresh(() => {
    if (error) refetch()
  })
  // No heading above an empty list, nor while a failed request is repeated.
  if (currentData ? !currentData.length : error) return null
  return (
    <View style={[styles.deals, style]}>
      <View style={styles.heading}>
        <Text h4 role="heading" style={styles.title}>
          Amazing Deals
        </Text>
        <Text h6>{`Showing deals for: ${days}`}</Text>
      </View>
      {/* The deals are priced for these days. */}
      <HotelDeals days={days} />
    </View>
  )
}

const styles = StyleSheet.create({
  deals: { gap: normalize(14) },
  heading: { gap: normalize(2), paddingHorizontal: normalize(16) },
  title: { color: colorPalette.orange[900], fontWeight: '700' },
})
