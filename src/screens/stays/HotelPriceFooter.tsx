import { StyleSheet, View } from 'react-native'

import { stayPriceTexts } from '@/services/utils/stayPrices'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette } from '@/ui/theme'

type Props = { price: number; nights: number; rooms?: number; onPress: () => void }

/** From what price a stay is to be had, and the way to its rooms. */
export const HotelPriceFooter = ({ price, nights, rooms = 1, onPress }: Props) => {
  const { total, perNight } = stayPriceTexts(price, nights)
  return (
    <ScreenFooter isRow>
      <View style={styles.prices}>
        <Text body_2 style={styles.hint}>
          Starting at
        </Text>
        <Text body_1>{`${total} for ${nights} night(s)`}</Text>
        <Text h6 style={styles.night}>{`${perNight} per night`}</Text>
      </View>
      <Button onPress={onPress} text={rooms > 1 ? `Select ${rooms} Rooms` : 'Select Room'} />
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  prices: { flexShrink: 1 },
  hint: { color: colorPalette.black[500] },
  night: { fontWeight: '700' },
})
