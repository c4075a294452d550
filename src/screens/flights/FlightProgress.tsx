import arrowRight from '@assets/marks/arrow-right.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { useAppSelector } from '@/services/store/hooks'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Step = { text: string; isReached: boolean }

/** Steps of a trip with several legs, highlighted up to the current one. */
export const FlightProgress = ({ leg }: { leg: number }) => {
  const { tripType, multiCity } = useAppSelector(({ flights }) => flights)
  const steps: Step[] =
    tripType === 'RoundTrip'
      ? [
          { text: 'Select Departure', isReached: true },
          { text: 'Select Return', isReached: leg > 1 },
          { text: 'Complete Booking', isReached: false },
        ]
      : multiCity.map(({ to }, index) => ({ text: `Flight to ${to?.code ?? ''}`, isReached: index < leg }))
  return (
    <View style={styles.steps}>
      {steps.map(({ text, isReached }, index) => (
        <View key={index} style={styles.step}>
          {index > 0 ? <Image source={arrowRight} style={styles.arrow} /> : null}
          <Text body_3 style={isReached ? styles.reached : styles.ahead}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  steps: {
    columnGap: normalize(6),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: normalize(16),
    rowGap: 2,
  },
  step: { alignItems: 'center', columnGap: normalize(6), flexDirection: 'row' },
  arrow: { height: 12, width: 12 },
  reached: { color: colorPalette.orange[900], fontWeight: '600' },
  ahead: { color: colorPalette.black[500] },
})
