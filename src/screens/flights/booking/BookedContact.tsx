import messages from '@assets/marks/messages-complete.png'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightBookingRequest } from '@/services/records/bookings'
import { formatPhoneNumberForDisplay } from '@/services/utils/phones'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { PicturedRow } from './PicturedRow'

/** `contactDetails` is absent for other members of the trip. */
export const BookedContact = ({ contactDetails }: Pick<FlightBookingRequest, 'contactDetails'>) =>
  contactDetails ? (
    <View style={[checkoutStyles.section, styles.rows]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Contact Details
      </Text>
      <PicturedRow picture={messages}>
        <Text body_1>{formatPhoneNumberForDisplay(contactDetails.Phone)}</Text>
        <Text body_1>{contactDetails.Email}</Text>
      </PicturedRow>
    </View>
  ) : null

const styles = StyleSheet.create({ rows: { gap: normalize(16) } })
