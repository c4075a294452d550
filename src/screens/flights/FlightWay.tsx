import arrowNonStop from '@assets/marks/arrow-non-stop.png'
import flightArrow from '@assets/marks/FlightArrow.png'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

/** The arrow between two airports; a ring on it says that the flight stops on the way. */
export const FlightWay = ({ hasStops }: { hasStops: boolean }) => (
  <Image contentFit="contain" source={hasStops ? flightArrow : arrowNonStop} style={styles.way} />
)

const styles = StyleSheet.create({ way: { height: normalize(12), width: '100%' } })
