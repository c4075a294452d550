import { StyleSheet, View } from 'react-native'

import { stayPriceTexts } from '@/services/utils/stayPrices'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Skeleton } from '@/ui/status/Skeleton'
import { textSizes } from '@/ui/text/textSizes'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** Absent while loading. */
  price?: number
  nights: number
  rooms?: number
  onPress: () => void
}

export const HotelPriceFooter = ({ price, nights, rooms = 1, onPress }: Props) => {
  const { total, perNight } = stayPriceTexts(price, nights)
  return (
    <ScreenFooter isRow>
      <View style={styles.prices}>
        <Text body_2 style={styles.hint}>
          Starting at
        </Text>
        {price === undefined ? (
          <View accessible aria-busy aria-label="Loading the price" role="progressbar" style={styles.waiting}>
            <Skeleton style={styles.total} />
            <Skeleton style={styles.share} />
          </View>
        ) : (
          <>
            <Text body_1>{`${total} for ${nights} night(s)`}</Text>
            <Text h6 style={styles.night}>{`${perNight} per night`}</Text>
          </>
        )}
      </View>
      <Button onPress={onPress} text={rooms > 1 ? `Select ${rooms} Rooms` : 'Select Room'} />
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  prices: { flexShrink: 1 },
  // The height of the two price lines.
  waiting: { height: textSizes.body_1.lineHeight + textSizes.h6.lineHeight, justifyContent: 'space-evenly' },
  total: { borderRadius: 6, height: normalize(14), width: normalize(150) },
  share: { borderRadius: 6, height: normalize(16), width: normalize(110) },
  hint: { color: colorPalette.black[500] },
  night: { fontWeight: '700' },
})
