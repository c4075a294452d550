import roomAir from '@assets/marks/room-air.png'
import roomBed from '@assets/marks/room-bed.png'
import roomMinibar from '@assets/marks/room-minibar.png'
import roomWifi from '@assets/marks/room-wifi.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { HotelDescription, HotelDetail, HotelRoomOffer, HotelRoomPackage } from '@/services/records/hotels'
import { convertToCamelCase } from '@/services/utils/texts'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { HotelPictures } from './HotelPictures'
import { SelectRoomComponent } from './SelectRoomComponent'

type Props = {
  roomDetail: HotelRoomOffer
  hotelDetail?: Pick<HotelDetail, 'DisplayName'>
  checkInInstructions: HotelDescription[]
  showPricesWithTax: boolean
  numberOfNights?: number
  numberOfRooms?: number
  selectedPackageId?: string
  onSelectRoom: (room: HotelRoomPackage) => void
}

const FIRST_PACKAGES = 2

const amenityMarks: [name: string, mark: ImageSourcePropType][] = [
  ['Air conditioning', roomAir],
  ['Minibar', roomMinibar],
  ['Wifi', roomWifi],
]

type Feature = { mark: ImageSourcePropType; text: string }

/** The bed type and those of the amenities above that the room has. */
const featuresOf = ({ RoomPackages, Amenities = [] }: HotelRoomOffer): Feature[] => {
  const bed = RoomPackages[0]?.BedType
  const has = (name: string) => Amenities.some(amenity => amenity.toLowerCase() === name.toLowerCase())
  const amenities = amenityMarks.filter(([name]) => has(name))
  return [
    ...(bed ? [{ mark: roomBed, text: `${convertToCamelCase(bed)} bed` }] : []),
    ...amenities.map(([name, mark]) => ({ mark, text: convertToCamelCase(name) })),
  ]
}

export const ChooseRoomCard = ({
  roomDetail,
  hotelDetail,
  checkInInstructions,
  showPricesWithTax,
  numberOfNights,
  numberOfRooms,
  selectedPackageId,
  onSelectRoom,
}: Props) => {
  const { Images, RoomName, RoomPackages } = roomDetail
  const [showsAll, setShowsAll] = useState(RoomPackages.length <= FIRST_PACKAGES)
  const packages = showsAll ? RoomPackages : RoomPackages.slice(0, FIRST_PACKAGES)

  const showDetails = () =>
    openScreen('ExploreStack', {
      screen: 'RoomInformation',
      params: {
        roomInfo: roomDetail,
        hotelDisplayName: hotelDetail?.DisplayName,
        checkInInstructions,
        showPricesWithTax,
        showReserve: true,
      },
    })

  return (
    <View aria-label={RoomName} role="group" style={styles.card}>
      <HotelPictures height={230} pictures={Images} />
      <View style={styles.content}>
        <Text h5 role="heading" style={styles.name}>
          {RoomName}
        </Text>
        {featuresOf(roomDetail).map(({ mark, text }) => (
          <View key={text} style={styles.feature}>
            <Image source={mark} style={styles.mark} />
            <Text body_1>{text}</Text>
          </View>
        ))}
        <Pressable hitSlop={8} onPress={showDetails} role="button" style={styles.link}>
          <Text h6 style={styles.linkText}>
            More details
          </Text>
          <Icon color={colorPalette.cyan[900]} name="ArrowRight" size={normalize(18)} />
        </Pressable>
        {packages.map((room, index) => (
          <SelectRoomComponent
            isLastElement={index === packages.length - 1}
            isSelected={room.PackageId === selectedPackageId}
            key={room.PackageId}
            numberOfNights={numberOfNights}
            numberOfRooms={numberOfRooms}
            onSelectRoom={onSelectRoom}
            room={room}
          />
        ))}
        {showsAll ? null : (
          <Pressable hitSlop={8} onPress={() => setShowsAll(true)} role="button" style={styles.more}>
            <Text h6 style={styles.linkText}>
              Show more
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colorPalette.white, borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  content: { padding: normalize(16) },
  name: { fontWeight: '700', marginBottom: normalize(8) },
  feature: { alignItems: 'center', flexDirection: 'row', gap: normalize(8), marginBottom: normalize(6) },
  mark: { height: 22, width: 22 },
  link: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 2, paddingVertical: normalize(6) },
  linkText: { color: colorPalette.cyan[900], fontWeight: '700' },
  more: { alignSelf: 'center', marginTop: normalize(14), paddingVertical: normalize(4) },
})
