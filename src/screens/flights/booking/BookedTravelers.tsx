import traveler from '@assets/marks/traveler.png'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightBookingRequest } from '@/services/records/bookings'
import type { FlightTraveler } from '@/services/records/flights'
import { formatDateToString } from '@/services/utils/dates'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { PicturedRow } from './PicturedRow'

const isKnown = ({ GivenName, Surname, BirthDate }: FlightTraveler) => Boolean(GivenName || Surname || BirthDate)

/** Infants are listed as children. */
const kindOf = ({ Type }: FlightTraveler) => (Type ? 'Child' : 'Adult')

/** `passengers` is absent for other members of the trip. */
export const BookedTravelers = ({ passengers }: Pick<FlightBookingRequest, 'passengers'>) =>
  passengers ? (
    <View style={[checkoutStyles.section, styles.rows]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Traveler details
      </Text>
      {passengers.filter(isKnown).map((passenger, index) => (
        <PicturedRow key={index} picture={traveler}>
          <Text h6 style={checkoutStyles.bold}>{`${passenger.GivenName} ${passenger.Surname}`}</Text>
          <Text body_1 style={checkoutStyles.quiet}>
            {[kindOf(passenger), passenger.Gender, formatDateToString(passenger.BirthDate)].filter(Boolean).join(' • ')}
          </Text>
        </PicturedRow>
      ))}
    </View>
  ) : null

const styles = StyleSheet.create({ rows: { gap: normalize(16) } })
