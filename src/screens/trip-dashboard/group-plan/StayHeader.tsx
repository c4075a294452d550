import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { StayEntity } from '@/services/records/trips'
import { getHotelCostPerDay } from '@/services/utils/prices'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const StayHeader = ({ stay, children }: { stay: StayEntity; children: ReactNode }) => {
  const price = getHotelCostPerDay(stay.LowestPackagePrice, stay.searchRequest)
  return (
    <View style={styles.row}>
      <Image contentFit="cover" source={stay.DefaultImage?.FullSize} style={styles.picture} />
      <View style={styles.texts}>
        <Text h6 numberOfLines={1} role="heading" style={styles.bold}>
          {stay.DisplayName}
        </Text>
        {children}
        {price ? <Text body_2 style={styles.bold}>{`from ${price} per night`}</Text> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  picture: {
    backgroundColor: colorPalette.black[200],
    borderRadius: 10,
    height: normalize(80),
    width: normalize(80),
  },
  texts: { flex: 1, gap: normalize(3) },
  bold: { fontWeight: '700' },
})
