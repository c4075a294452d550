import messages from '@assets/marks/messages-complete.png'
import traveler from '@assets/marks/traveler.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightBookingRequest } from '@/services/records/bookings'
import type { FlightTraveler } from '@/services/records/flights'
import { formatDateToString } from '@/services/utils/dates'
import { formatPhoneNumberForDisplay } from '@/services/utils/phones'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = Partial<Pick<FlightBookingRequest, 'passengers' | 'contactDetails'>>

const isKnown = ({ GivenName, Surname, BirthDate }: FlightTraveler) => Boolean(GivenName || Surname || BirthDate)

/** Infants count as children here. */
const kindOf = ({ Type }: FlightTraveler) => (Type ? 'Child' : 'Adult')

/** Who flies, and how the airline reaches them. Companions of a trip aren't told. */
export const BookedTravelers = ({ passengers, contactDetails }: Props) =>
  passengers && contactDetails ? (
    <>
      <View style={[checkoutStyles.section, styles.rows]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Traveler details
        </Text>
        {passengers.filter(isKnown).map((person, index) => (
          <View key={index} style={styles.row}>
            <Image accessibilityLabel="" source={traveler} style={styles.mark} />
            <View style={styles.texts}>
              <Text h6 style={checkoutStyles.bold}>{`${person.GivenName} ${person.Surname}`}</Text>
              <Text body_1 style={checkoutStyles.quiet}>
                {[kindOf(person), person.Gender, formatDateToString(person.BirthDate)].filter(Boolean).join(' • ')}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <View style={[checkoutStyles.section, styles.rows]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Contact Details
        </Text>
        <View style={styles.row}>
          <Image accessibilityLabel="" source={messages} style={styles.mark} />
          <View style={styles.texts}>
            <Text body_1>{formatPhoneNumberForDisplay(contactDetails.Phone)}</Text>
            <Text body_1>{contactDetails.Email}</Text>
          </View>
        </View>
      </View>
    </>
  ) : null

const styles = StyleSheet.create({
  rows: { gap: normalize(16) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  mark: { height: normalize(32), width: normalize(32) },
  texts: { flex: 1, gap: normalize(2) },
})
