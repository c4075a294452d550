import { StyleSheet, View } from 'react-native'

import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import { formatSearchDates } from '@/services/utils/dates'
import { isAndroid } from '@/services/utils/device'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { Input } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  searchParams: HotelSearchRequest
  place?: PickedPlace
  handlePresentModalPress: () => void
  handleCalendarSheetOpen: () => void
  showRoomsBottomSheet: () => void
}

/** Shows what stays are searched for. Each field opens the sheet that changes it. */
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
      maxLength={isAndroid ? 40 : undefined}
      onInputPress={handlePresentModalPress}
      placeholder="Destination"
      value={place?.formatted_address}
    />
    <Input
      editable={false}
      icon="Calendar"
      onInputPress={handleCalendarSheetOpen}
      placeholder="Select dates"
      value={formatSearchDates(CheckInDate, CheckOutDate)}
    />
    <Input
      editable={false}
      icon="Eye"
      onInputPress={showRoomsBottomSheet}
      placeholder="Rooms & Guests"
      value={getDisplayRoomText(Rooms)}
    />
  </View>
)

const styles = StyleSheet.create({ fields: { gap: normalize(14) } })
