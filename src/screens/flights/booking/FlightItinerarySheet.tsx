import person from '@assets/marks/user-dark.png'
import { Image } from 'expo-image'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import type { FlightSegment, FlightSummary, TripType } from '@/services/records/flights'
import { getLocationCityForFlight } from '@/services/utils/addresses'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'
import { orEmpty } from '@/services/utils/texts'
import { BottomSheetModal, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightSegments } from '../FlightSegments'
import { formatElapsedTime, stopsText } from './bookedFlightTexts'

type Props = {
  ref: Ref<SheetRef>
  legs: FlightSegment[]
  summary: FlightSummary
  tripType?: TripType
  cabinType?: string
  numberOfTravellers: number
}

export const FlightItinerarySheet = ({ ref, legs, summary, tripType, cabinType, numberOfTravellers }: Props) => (
  <BottomSheetModal accessibilityLabel="Flight details" closeSize={20} ref={ref} snapPoints={['92%']} withCloseButton>
    <View style={styles.head}>
      <Text h4 numberOfLines={2} role="heading" style={styles.title}>
        {`${getLocationCityForFlight(summary.firstFlight.originCityName)} - ${getLocationCityForFlight(summary.lastFlight.destinationCityName)}`}
      </Text>
      <View style={styles.subtitle}>
        <Text body_1 style={styles.gray}>
          {`${tripType === 'RoundTrip' ? 'Round' : stopsText(summary.numberofStops)} • ${formatElapsedTime(summary.elapsedTime)} • ${cabinType ? `${cabinType} • ` : ''}`}
        </Text>
        <View accessible aria-label={`${numberOfTravellers} travelers`} role="img" style={styles.travelers}>
          <Image source={person} style={styles.person} />
          <Text body_1 style={styles.gray}>
            {numberOfTravellers}
          </Text>
        </View>
      </View>
    </View>
    <SheetScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
      <FlightSegments
        bagsOf={({ baggageInfo }) => baggageInfo}
        durationText={formatElapsedTime}
        endTexts={({ date, time, airportName, cityName }) => [
          orEmpty`${formatCalendarDate(date, 'EEE, MMM dd yyyy')}, ${convertTimeStringTo12HourFormat(time)} • ${airportName}, ${getLocationCityForFlight(cityName)}`,
        ]}
        segments={legs}
        withCarrier
      />
    </SheetScrollView>
  </BottomSheetModal>
)

const styles = StyleSheet.create({
  head: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(4),
    paddingBottom: normalize(14),
    paddingHorizontal: normalize(16),
  },
  title: { fontWeight: '700', paddingRight: normalize(30) },
  subtitle: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  gray: { color: colorPalette.black[500] },
  travelers: { alignItems: 'center', flexDirection: 'row', gap: 3 },
  person: { height: normalize(14), width: normalize(14) },
  body: { paddingBottom: 50, paddingHorizontal: normalize(16), paddingTop: normalize(18) },
})
