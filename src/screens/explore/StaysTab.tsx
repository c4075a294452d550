/*
 * Shows the destination, dates and rooms of a stay search as fields that can be pressed but not
 * typed into. It keeps no state: values come in through props, and each press calls a handler of
 * the parent.
 */
import { StyleSheet, View } from 'react-native'

import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import { isAndroid } from '@/services/utils/device'
import { Input } from '@/ui'
import { StayInputs } from '@/ui/rooms/StayInputs'
import { normalize } from '@/ui/theme'

type Props = {
  searchParams: HotelSearchRequest
  place?: PickedPlace
  handlePresentModalPress: () => void
  handleCalendarSheetOpen: () => void
  showRoomsBottomSheet: () => void
}

/**
 * Counted in characters. On Android a 55-character address shows its first 40, with no ellipsis
 * added; the place itself keeps the full address, and other platforms show it whole.
 */
const LONGEST_ON_ANDROID = 40

export const StaysTab = ({
  searchParams: { CheckInDate, CheckOutDate, Rooms },
  place,
  handlePresentModalPress,
  handleCalendarSheetOpen,
  showRoomsBottomSheet,
}: Props) => (
  <View style={styles.fields}>
    <Input
      editable={false}
      icon="Explore"
      onInputPress={handlePresentModalPress}
      placeholder="Destination"
      value={isAndroid ? place?.formatted_address?.slice(0, LONGEST_ON_ANDROID) : place?.formatted_address}
    />
    <StayInputs
      checkIn={CheckInDate}
      checkOut={CheckOutDate}
      onDatesPress={handleCalendarSheetOpen}
      onRoomsPress={showRoomsBottomSheet}
      rooms={Rooms}
    />
  </View>
)

const styles = StyleSheet.create({ fields: { gap: normalize(14) } })
