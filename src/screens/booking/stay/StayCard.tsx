import tick from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { StayRatings } from '@/screens/stays'
import type { HotelBookingEntity } from '@/services/records/bookings'
import type { SearchRoom } from '@/services/records/hotels'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { RoomsInfo } from './RoomsInfo'
import { StayDays } from './StayDays'
import { pictureOf } from './stayTexts'

type Props = {
  hotel: Partial<HotelBookingEntity>
  rooms: SearchRoom[]
  roomName: string
  checkIn?: string
  checkOut?: string
}

export const StayCard = ({ hotel, rooms, roomName, checkIn, checkOut }: Props) => {
  const { DisplayName, CityName } = hotel
  return (
    <View style={checkoutStyles.section}>
      <View style={styles.card}>
        <Image contentFit="cover" source={pictureOf(hotel)} style={styles.picture} />
        <View style={styles.texts}>
          <Text h5 role="heading" style={checkoutStyles.bold}>
            {DisplayName}
          </Text>
          <Text body_1 style={checkoutStyles.quiet}>
            {CityName}
          </Text>
          <StayRatings hotel={hotel} />
          <RoomsInfo roomName={roomName} rooms={rooms} />
          <StayDays checkIn={checkIn} checkOut={checkOut} />
        </View>
      </View>
      <View style={styles.taste}>
        <Image source={tick} style={styles.tick} />
        <Text body_1 style={styles.tasteText}>
          You have good taste! Book now before someone else grabs it!
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderColor: colorPalette.black[300], borderRadius: 15, borderWidth: 1, overflow: 'hidden' },
  picture: { backgroundColor: colorPalette.black[200], height: 182, width: '100%' },
  texts: { gap: normalize(8), padding: normalize(14) },
  taste: {
    alignItems: 'center',
    backgroundColor: colorPalette.success['800.1'],
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(10),
    marginTop: normalize(14),
    padding: normalize(12),
  },
  tasteText: { flex: 1 },
  tick: { height: normalize(20), width: normalize(20) },
})
