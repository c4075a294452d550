import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightRevalidateResult } from '@/services/records/flights'
import { formatCalendarDate } from '@/services/utils/dates'
import { orEmpty } from '@/services/utils/texts'
import { getairlinesLogo } from '@/services/utils/urls'
import { Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { flightHours, stopsText } from './bookedFlightTexts'
import { FlightItinerarySheet } from './FlightItinerarySheet'

type Props = {
  legs: FlightRevalidateResult['flightsOptions']['legs'] | undefined
  cabinType: string | undefined
  datePattern: string
  durationText?: (duration: string) => string
  /** Airline reference per leg, once the booking is confirmed. */
  references?: string[]
  /** Label of the link that opens the itinerary sheet. */
  linkText: string
  numberOfTravellers: number
}

const unchanged = (duration: string) => duration

export const BookedLegs = ({
  legs = [],
  cabinType,
  datePattern,
  durationText = unchanged,
  references,
  linkText,
  numberOfTravellers,
}: Props) => {
  const sheet = useRef<SheetRef>(null)
  const [shownLeg, setShownLeg] = useState(0)
  const shown = legs[shownLeg]?.selectedFlights[0]

  return (
    <>
      {legs.map(({ departureDatetime, selectedFlights }, index) => {
        const summary = selectedFlights[0]?.summary
        if (!summary) return null
        const { firstFlight, lastFlight, numberofStops, elapsedTime } = summary
        return (
          <View key={index} style={[styles.leg, index > 0 && styles.next]}>
            <View style={styles.airline}>
              <Image source={getairlinesLogo(firstFlight.flightCarrierCode)} style={styles.logo} />
              <Text body_2 style={styles.carrier}>
                {firstFlight.flightCarrierName}
              </Text>
            </View>
            <View style={styles.texts}>
              <Text h6 role="heading" style={checkoutStyles.heading}>
                {orEmpty`Flight to ${lastFlight.destinationCityName}`}
              </Text>
              <Text body_1>{`${formatCalendarDate(departureDatetime, datePattern)}, ${flightHours(summary)}`}</Text>
              <Text body_1 style={checkoutStyles.quiet}>
                {[stopsText(numberofStops), durationText(elapsedTime), cabinType].filter(Boolean).join(' • ')}
              </Text>
              {references ? (
                <Text body_1>
                  Airline reference: <Text style={checkoutStyles.bold}>{references[index]}</Text>
                </Text>
              ) : null}
              <Text
                body_1
                onPress={() => {
                  setShownLeg(index)
                  sheet.current?.present()
                }}
                style={styles.link}
              >
                {linkText}
              </Text>
            </View>
          </View>
        )
      })}
      {shown?.summary ? (
        <FlightItinerarySheet
          legs={shown.legs}
          numberOfTravellers={numberOfTravellers}
          ref={sheet}
          summary={shown.summary}
        />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  leg: { flexDirection: 'row', gap: normalize(16) },
  next: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    marginTop: normalize(16),
    paddingTop: normalize(16),
  },
  airline: { alignItems: 'center', gap: normalize(4), width: normalize(72) },
  logo: { height: normalize(60), width: normalize(60) },
  carrier: { textAlign: 'center' },
  texts: { flex: 1, gap: normalize(4) },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700', paddingVertical: normalize(4) },
})
