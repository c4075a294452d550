import explore from '@assets/marks/themeTab.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { PointOfInterest } from '@/services/records/hotels'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

import { hotelInfoListStyles } from './aboutHotelStyles'
import { byDistance, type HotelPosition } from './distances'

type Props = { data?: PointOfInterest[]; coordinates: HotelPosition }

export const ThingsToDoList = ({ data = [], coordinates }: Props) =>
  byDistance(data, coordinates).map(({ point, distance }) => (
    <View key={point.id} style={hotelInfoListStyles.amenitiesFlex}>
      <Image source={explore} style={styles.mark} />
      <Text style={[hotelInfoListStyles.nearByLocationText, styles.name]}>{point.fullName}</Text>
      <Text body_1 style={styles.distance}>{`${distance} mile`}</Text>
    </View>
  ))

const styles = StyleSheet.create({
  mark: { height: 24, width: 24 },
  name: { flex: 1 },
  distance: { color: colorPalette.black[500] },
})
