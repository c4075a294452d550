/*
 * Shows the full details of one flight option on a page of its own and takes the user on from
 * there. The option comes in through the route params, while the leg number and the search request
 * come from the store. On the last leg the button opens the traveler details. On an earlier one it
 * adds the chosen flights to the request and starts the search for the next leg.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { FlightOption, FlightSearchRequest } from '@/services/records/flights'
import { useAppStore } from '@/services/store/hooks'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { getLocationCityForFlight } from '@/services/utils/addresses'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'
import { selectedFlightsOf } from '@/services/utils/selectedFlightsOf'
import { getformattedDuration, orEmpty } from '@/services/utils/texts'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useAction } from '@/ui/forms/useAction'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightSegments } from './FlightSegments'
import { FlightTimes } from './FlightTimes'
import { generateLegs } from './flightLegs'
import { fareText } from './flightTexts'
import { TravelerCount } from './TravelerCount'
import { useNextLeg } from './useNextLeg'

export const FlightDetails: ScreenOf<{ item: FlightOption }> = ({ route: { params } }) => {
  // The option's `legs` are the flights within this one leg of the trip. They are renamed so as
  // not to be confused with `searched.legs` below, which are the legs of the whole search.
  const { legs: segments, summary } = params.item
  const { firstFlight, lastFlight, numberofStops, elapsedTime, pricingInfo } = summary
  // The store is read directly and not through a selector, so later changes to it don't render
  // this page again.
  const { getState } = useAppStore()
  // "Continue" raises `nextFlight` while this page is still mounted, so its first value is kept.
  const [{ nextFlight: leg, maxFlight }] = useState(() => getState().flights)
  // With `maxFlight` 2, leg 1 shows "Continue" and leg 2 shows "Review". A one-way trip with
  // `maxFlight` 1 goes straight to "Review".
  const isLastLeg = leg >= maxFlight
  const searchNextLeg = useNextLeg(leg)
  // `isRunning` puts the loader on the button while the next leg is being searched.
  const { run, isRunning } = useAction()
  const hideTabBar = useScrolledDown()
  // Runs from the origin of the first flight to the destination of the last, so the cities of
  // stops in between don't appear.
  const title = `${getLocationCityForFlight(firstFlight.originCityName)} - ${getLocationCityForFlight(lastFlight.destinationCityName)}`

  // Reads the payload at the time of the press and not at render. The cast relies on a search
  // having been answered before this page can open, since the payload is unset until then.
  const onContinue = () => {
    // The stored id belongs to an earlier leg's option.
    const { itineraryId: _, ...searched } = getState().flights.payload as FlightSearchRequest
    // Reduces the option's flights to the chosen ones, with `segmentBookingCode` as the booking
    // code of each.
    const chosen = selectedFlightsOf(segments, ({ segmentBookingCode }) => segmentBookingCode)
    // `legs` has to come after the spread, or the old legs would overwrite the ones that carry the
    // choice.
    const request = { ...searched, legs: generateLegs(searched.legs, leg, chosen) }
    return run(() => searchNextLeg(request, { staysWithoutFlights: true }))
  }

  return (
    <View style={styles.screen}>
      <HeaderStack headerName={title} />
      <ScrollView
        contentContainerStyle={styles.content}
        onScroll={hideTabBar}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <Text h4 numberOfLines={2} role="heading" style={styles.bold}>
          {title}
        </Text>
        <View style={styles.subtitle}>
          <Text body_1>
            {`${numberofStops > 0 ? `${numberofStops} stop` : 'Non-stop'} - ${getformattedDuration(elapsedTime)} •`}
          </Text>
          <TravelerCount />
        </View>
        <View style={styles.separator} />
        <FlightTimes isOnPage summary={summary} />
        <View style={styles.separator} />
        <FlightSegments
          bagsOf={({ baggageInfo }) => baggageInfo}
          durationText={duration => duration}
          endTexts={({ date, time, airportName, cityName }) => [
            orEmpty`${formatCalendarDate(date, 'MMM dd')} ${convertTimeStringTo12HourFormat(time)} • ${airportName} ,${getLocationCityForFlight(cityName)}`,
          ]}
          segments={segments}
        />
      </ScrollView>
      <ScreenFooter isRow>
        <Text h4 style={styles.bold}>
          {fareText(pricingInfo.farePerPerson)}
        </Text>
        <Button
          loader={isRunning}
          onPress={() => {
            // The last leg needs no further search, so it just navigates. `void` marks the promise
            // of the other branch as deliberately not awaited, since `onPress` makes no use of it.
            if (isLastLeg) openScreen('ExploreStack', { screen: 'FlightTravelerDetails' })
            else void onContinue()
          }}
          style={styles.button}
          text={isLastLeg ? 'Review' : 'Continue'}
        />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  // Keeps the last lines clear of the floating menu button.
  content: { padding: normalize(16), paddingBottom: normalize(76) },
  bold: { fontWeight: '700' },
  subtitle: {
    alignItems: 'center',
    columnGap: normalize(6),
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: normalize(4),
  },
  separator: { backgroundColor: colorPalette.black[300], height: 1, marginVertical: normalize(16) },
  button: { minWidth: normalize(140) },
})
