import arrowNonStop from '@assets/marks/arrow-non-stop.png'
import flightArrow from '@assets/marks/FlightArrow.png'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

/** Arrow between two airports, with a ring for flights with stops. */
export const FlightArrow = ({ hasStops }: { hasStops: boolean }) => (
  <Image contentFit="contain" source={hasStops ? flightArrow : arrowNonStop} style={styles.way} />
)

const styles = StyleSheet.create({ way: { height: normalize(12), width: '100%' } })
