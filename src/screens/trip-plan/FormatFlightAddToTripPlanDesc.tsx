import { StyleSheet, View } from 'react-native'

import type { FlightEntity } from '@/services/records/trips'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'
import { unbroken } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

const LEGS_SHOWN = { OneWay: 1, RoundTrip: 2, MultiCity: Infinity }

/** "JFK to LAX: Mar 5, 9:05 AM - 12:40 PM", a line for each leg. */
export const FormatFlightAddToTripPlanDesc = ({ flight }: { flight: Partial<FlightEntity> }) => {
  const { legs = [], tripType = 'OneWay' } = flight.searchRequest ?? {}
  return (
    <View style={styles.lines}>
      {legs.slice(0, LEGS_SHOWN[tripType]).map(({ departureLocation, arrivalLocation, selectedFlights }, index) => {
        const first = selectedFlights?.[0]
        const hours = [first?.departureTime, selectedFlights?.at(-1)?.arrivalTime].map(convertTimeStringTo12HourFormat)
        const times = unbroken(hours.join(' - '))
        return (
          <Text key={index} body_2 style={styles.route}>
            {`${departureLocation} to ${arrivalLocation}: `}
            {first ? (
              <Text style={styles.times}>{`${formatCalendarDate(first.departureDate, 'MMM d')}, ${times}`}</Text>
            ) : null}
          </Text>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  lines: { gap: 5 },
  route: { fontWeight: '700' },
  times: { color: colorPalette.black[500], fontWeight: '400' },
})
