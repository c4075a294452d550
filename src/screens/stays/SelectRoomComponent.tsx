import person from '@assets/marks/person.png'
import TickWhite from '@assets/marks/TickWhite.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { HotelRoomPackage } from '@/services/records/hotels'
import { convertRefundabilityDate } from '@/services/utils/dates'
import { extractRoomType } from '@/services/utils/hotelTexts'
import { packagePrice, stayPriceTexts } from '@/services/utils/stayPrices'
import { counted } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  room: HotelRoomPackage
  numberOfNights?: number
  numberOfRooms?: number
  isSelected: boolean
  isLastElement: boolean
  onSelectRoom: (room: HotelRoomPackage) => void
}

const refundability = ({ Refundability, RefundableUntil }: HotelRoomPackage) => {
  if (Refundability !== 1) return 'Non Refundable'
  const day = convertRefundabilityDate(RefundableUntil)
  return day ? `Refundable until ${day}` : 'Refundable'
}

export const SelectRoomComponent = ({
  room,
  numberOfNights = 1,
  numberOfRooms = 1,
  isSelected,
  isLastElement,
  onSelectRoom,
}: Props) => {
  const { total, perNight } = stayPriceTexts(packagePrice(room), numberOfNights)
  const adults = room.Rooms?.[0]?.AdultsCount ?? 0
  const basis = extractRoomType(room.RoomBasis ?? '')
  return (
    <View style={[styles.row, isLastElement && styles.last]}>
      <View style={styles.facts}>
        <View style={styles.left}>
          <Text body_2 style={styles.gray}>{`Supplier ${room.SupplierName ?? ''} / ${room.SupplierId}`}</Text>
          {basis ? (
            <Text h6 style={styles.bold}>
              {basis}
            </Text>
          ) : null}
          <View accessible aria-label={`Occupancy: ${counted(adults, 'adult')}`} role="img" style={styles.occupancy}>
            <Text body_2>Occupancy:</Text>
            {Array.from({ length: adults }, (_, index) => (
              <Image key={index} source={person} style={styles.person} />
            ))}
          </View>
        </View>
        <View style={styles.right}>
          <Text h5 style={styles.bold}>
            {perNight}
          </Text>
          <Text body_3 style={styles.gray}>
            per night
          </Text>
          <Text body_2>{`${total} for ${numberOfNights} night(s)`}</Text>
        </View>
      </View>
      <Text body_2 style={room.Refundability === 1 ? styles.refundable : styles.gray}>
        {refundability(room)}
      </Text>
      <Button
        fullWidth
        leftIcon={isSelected ? <Image source={TickWhite} style={styles.tick} /> : undefined}
        onPress={() => onSelectRoom(room)}
        text={`${isSelected ? 'Selected' : 'Select'} ${numberOfRooms > 1 ? `${numberOfRooms} Rooms` : 'Room'}`}
        type={isSelected ? 'primary' : 'secondary'}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(10),
    paddingVertical: normalize(16),
  },
  last: { borderBottomWidth: 0, paddingBottom: 0 },
  facts: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  left: { flex: 1, gap: normalize(4) },
  right: { alignItems: 'flex-end' },
  bold: { fontWeight: '700' },
  gray: { color: colorPalette.black[500] },
  refundable: { color: colorPalette.success[800], fontWeight: '600' },
  occupancy: { alignItems: 'center', flexDirection: 'row', gap: 2 },
  person: { height: 16, width: 16 },
  // Keeps the button's height when the tick appears.
  tick: { height: normalize(24), marginVertical: -1, width: normalize(24) },
})
