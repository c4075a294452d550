/*
 * Renders the flight search form for a round trip, a one-way trip or a list of multi-city flights.
 * The trip lives in the flights slice of the store, while local state holds just the index of the
 * multi-city flight being edited. A press on a route field records that index and presents one of
 * three shared sheets. The sheet's answer goes through changeRoute, which dispatches to the part
 * of the slice that matches the trip type, and the new value comes back to the fields and the
 * calendar through the selector.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { FlightsService } from '@/services/api/FlightsService'
import type { AirportOption } from '@/services/records/flights'
import {
  addNewMultiCity,
  type FlightRoute,
  removeFlight,
  updateFlightPassengerInfo,
  updateFlightsByField,
  updateMultiCity,
  updateOneWay,
  updateRoundTrip,
} from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { getLocationNameForFlight } from '@/services/utils/addresses'
import { ECONOMY } from '@/services/utils/options'
import { Button } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { AirportSearchSheet } from './AirportSearchSheet'
import { FlightRouteFields } from './FlightRouteFields'
import { TravelersAndCabin } from './TravelersAndCabin'
import { TripTypeTabs } from './TripTypeTabs'

/**
 * The first two multi-city flights have no remove button. It appears from index 2 on, so a list of
 * three can shrink to two here but no further.
 */
const FEWEST_FLIGHTS = 2
/**
 * The add button is shown while the list is shorter than this: with three flights it is there,
 * with four it is gone.
 */
const MOST_FLIGHTS = 4

export const FlightsTab = () => {
  const dispatch = useAppDispatch()
  const { tripType, roundTrip, oneWay, multiCity, passengerInfo } = useAppSelector(({ flights }) => flights)
  // Index of the multi-city flight that is being edited.
  const [activeIndex, setActiveIndex] = useState(0)
  // The three sheets are shared by the whole list of flights, so a sheet doesn't know which flight
  // it was opened for. activeIndex carries that information.
  const fromSheet = useRef<SheetRef>(null)
  const toSheet = useRef<SheetRef>(null)
  const calendar = useRef<SheetRef>(null)

  const isRoundTrip = tripType === 'RoundTrip'
  const isMultiCity = tripType === 'MultiCity'
  // The date that the calendar shows. The empty object covers an activeIndex past the end of the
  // list, such as 3 after the fourth flight was removed: the date is then undefined and the
  // calendar gets no range.
  const { date } = (isRoundTrip ? roundTrip : isMultiCity ? multiCity[activeIndex] : oneWay) ?? {}

  // The calendar sends { from, to } for a round trip and { from } otherwise. The multi-city action
  // also needs the index of the flight. Its cast is there because field and value are typed as
  // independent unions, so TypeScript can't tie a value to its field.
  const changeRoute = (field: keyof FlightRoute, value: FlightRoute[typeof field]) => {
    if (isRoundTrip) dispatch(updateRoundTrip({ [field]: value }))
    else if (isMultiCity)
      dispatch(updateMultiCity({ activeIndex, field, value } as Parameters<typeof updateMultiCity>[0]))
    else dispatch(updateOneWay({ [field]: value }))
  }
  // Fixes the field first and returns the handler for that airport sheet. The save isn't awaited,
  // so the route changes without waiting for it.
  const takeAirport = (field: 'from' | 'to') => (airport: AirportOption) => {
    void FlightsService.saveRecentSearchedLocations(airport)
    changeRoute(field, airport)
  }

  // The index must be set together with opening the sheet, because the calendar also takes its
  // limits from the neighbouring flights. For index 1 of three flights, minDate comes from flight
  // 0 and maxDate from flight 2. Index 0 has no flight before it, so minDate is undefined.
  const openers = (index = 0) => ({
    onFromPress: () => {
      setActiveIndex(index)
      fromSheet.current?.present()
    },
    onToPress: () => {
      setActiveIndex(index)
      toSheet.current?.present()
    },
    onDatesPress: () => {
      setActiveIndex(index)
      calendar.current?.present()
    },
  })

  return (
    <View style={styles.form}>
      <TripTypeTabs
        onChange={value => dispatch(updateFlightsByField({ field: 'tripType', value }))}
        tripType={tripType}
      />
      {isRoundTrip ? <FlightRouteFields {...openers()} isRoundTrip route={roundTrip} /> : null}
      {tripType === 'OneWay' ? (
        <FlightRouteFields {...openers()} nameOf={getLocationNameForFlight} route={oneWay} />
      ) : null}
      {isMultiCity
        ? multiCity.map((route, index) => (
            <View
              aria-label={`Flight ${index + 1}`}
              key={index}
              role="group"
              style={[styles.flight, index < multiCity.length - 1 && styles.ruled]}
            >
              <FlightRouteFields {...openers(index)} route={route} />
              {index >= FEWEST_FLIGHTS ? (
                <Button
                  onPress={() => dispatch(removeFlight(index))}
                  small
                  style={styles.centred}
                  text="Remove Flight"
                  textStyle={styles.link}
                  type="tertiary"
                />
              ) : null}
            </View>
          ))
        : null}
      {isMultiCity && multiCity.length < MOST_FLIGHTS ? (
        <Button
          leftIcon={<Icon color={colorPalette.cyan[900]} name="AddCircle" size={normalize(22)} />}
          onPress={() => dispatch(addNewMultiCity())}
          style={styles.centred}
          text="Add a flight"
          type="tertiary"
        />
      ) : null}
      <TravelersAndCabin
        cabinClass={passengerInfo.cabinClass ?? ECONOMY}
        onCabinChange={value => dispatch(updateFlightPassengerInfo({ field: 'cabinClass', value }))}
      />

      <AirportSearchSheet ref={fromSheet} setDestinationValue={takeAirport('from')} title="Where from?" />
      <AirportSearchSheet ref={toSheet} setDestinationValue={takeAirport('to')} title="Where to?" />
      <DateRangeCalendarSheet
        dateRange={date && { startDate: date.from, endDate: date.to }}
        endDateText="Select return date"
        maxDate={isMultiCity ? multiCity[activeIndex + 1]?.date?.from : undefined}
        minDate={isMultiCity ? multiCity[activeIndex - 1]?.date?.from : undefined}
        onClose={() => calendar.current?.close()}
        onDateSelection={(from, to) => changeRoute('date', isRoundTrip ? { from, to } : { from })}
        ref={calendar}
        singleDate={!isRoundTrip}
        snapPoints={['90%']}
        startDateText="Select departure date"
        title="When?"
      />
    </View>
  )
}

/**
 * The ruled style goes on each flight except the last, so the line separates neighbours and
 * doesn't close the list.
 */
const styles = StyleSheet.create({
  form: { gap: normalize(14) },
  flight: { gap: normalize(10) },
  ruled: { borderBottomColor: colorPalette.black[300], borderBottomWidth: 1, paddingBottom: normalize(16) },
  centred: { alignSelf: 'center', marginVertical: 0 },
  link: { fontSize: normalize(15) },
})
