import people from '@assets/marks/CirclesTabActive.png'
import { Image, StyleSheet, View } from 'react-native'

import type { FullBookingReply } from '@/services/records/bookings'
import type { SearchRoom } from '@/services/records/hotels'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'

type Props = { travelers?: FullBookingReply['travelers']; rooms?: SearchRoom[] }

export const RenderTravelers = ({ travelers, rooms }: Props) =>
  travelers && rooms ? (
    <View style={styles.guests}>
      <Image source={people} style={styles.picture} />
      <View style={styles.names}>
        <Text h6 style={checkoutStyles.bold}>
          {travelers.length > 1 ? 'Guests' : 'Guest'}
        </Text>
        {travelers.map(({ TravelerId, FirstName, LastName }, index) => (
          <Text h6_1 key={TravelerId}>
            {`${FirstName} ${LastName}${index < travelers.length - 1 ? ',' : ''}`}
          </Text>
        ))}
      </View>
    </View>
  ) : null

const styles = StyleSheet.create({
  guests: { flexDirection: 'row', gap: normalize(12) },
  picture: { height: normalize(24), width: normalize(24) },
  names: { flex: 1, gap: normalize(2) },
})
