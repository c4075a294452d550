/*
 * Draws the origin, destination and date of one flight route as inputs that cannot be typed into.
 * A press calls the caller's handler, and a new value appears once the caller passes a changed
 * `route`.
 */
import { StyleSheet, View } from 'react-native'

import type { AirportOption } from '@/services/records/flights'
import type { FlightRoute } from '@/services/store/flightsSlice'
import { formatCalendarDate, formatSearchDates } from '@/services/utils/dates'
import { Input } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  /**
   * Its `date` may be missing. For a one-way route only `date.from` is read, so a `to` left in the
   * record is not displayed.
   */
  route: FlightRoute
  /** Shows a date range instead of one day. */
  isRoundTrip?: boolean
  /**
   * Has to cope with undefined, which it gets for an airport not chosen yet.
   */
  nameOf?: (airport: AirportOption | undefined) => string | undefined
  onFromPress: () => void
  onToPress: () => void
  onDatesPress: () => void
}

const nameOfAirport = (airport: AirportOption | undefined) => airport?.name

export const FlightRouteFields = ({
  route: { from, to, date },
  isRoundTrip = false,
  nameOf = nameOfAirport,
  onFromPress,
  onToPress,
  onDatesPress,
}: Props) => (
  <View style={styles.fields}>
    <Input editable={false} icon="Explore" onInputPress={onFromPress} placeholder="Where from?" value={nameOf(from)} />
    <Input editable={false} icon="Explore" onInputPress={onToPress} placeholder="Where to?" value={nameOf(to)} />
    <Input
      editable={false}
      icon="Calendar"
      onInputPress={onDatesPress}
      placeholder={isRoundTrip ? 'Select dates' : 'When?'}
      value={isRoundTrip ? formatSearchDates(date?.from, date?.to) : formatCalendarDate(date?.from, 'EEE, MMM d')}
    />
  </View>
)

const styles = StyleSheet.create({ fields: { gap: normalize(14) } })
