import { StyleSheet, View } from 'react-native'

import type { HotelResult } from '@/services/records/hotels'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** Per night. */
  price: number
  isFavorite: boolean
  id: number
  selected?: HotelResult
  previouslySelected: Partial<Record<number, HotelResult>>
}

/** Marker with a hotel's price; visited hotels have a darker colour. */
export const PriceMarker = ({ price, isFavorite, id, selected, previouslySelected }: Props) => {
  const isSelected = selected?.ID === id
  const face = isSelected
    ? colorPalette.navyBlue[900]
    : previouslySelected[id]
      ? 'rgba(216, 68, 0, 1)'
      : colorPalette.orange[900]
  const edge = isSelected ? colorPalette.white : colorPalette.orange[300]
  return (
    <View style={styles.marker}>
      <View style={[styles.label, { backgroundColor: face, borderColor: edge }]}>
        <Text style={styles.price}>{formatToDollar(price, true)}</Text>
        {isFavorite ? <Icon color={colorPalette.white} name="HeartFilled" size={12} /> : null}
      </View>
      <View style={[styles.pointer, styles.outer, { borderTopColor: edge }]} />
      <View style={[styles.pointer, styles.inner, { borderTopColor: face }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center', paddingBottom: 10 },
  label: {
    alignItems: 'center',
    borderRadius: 5,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 4,
    paddingHorizontal: 7,
    paddingVertical: 3,
  },
  price: { color: colorPalette.white, fontSize: normalize(14), fontWeight: '700', lineHeight: normalize(18) },
  pointer: { borderColor: 'transparent', height: 0, position: 'absolute', width: 0 },
  outer: { borderLeftWidth: 8, borderRightWidth: 8, borderTopWidth: 10, bottom: 0 },
  inner: { borderLeftWidth: 6, borderRightWidth: 6, borderTopWidth: 10, bottom: 2 },
})
