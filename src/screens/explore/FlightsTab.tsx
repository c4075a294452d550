import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { FlightsService } from '@/services/api/FlightsService'
import type { AirportOption, TripType } from '@/services/records/flights'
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
import { cabinClasses } from '@/services/utils/options'
import { getTotalTravelersInfo } from '@/services/utils/travellers'
import { Button, Input, Tabs } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { AirportSearchSheet } from './AirportSearchSheet'
import { CabinSheet } from './CabinSheet'
import { FlightRouteFields } from './FlightRouteFields'
import { FlightTravelersSheet } from './FlightTravelersSheet'

const tripTypes: TripType[] = ['RoundTrip', 'OneWay', 'MultiCity']
const tabs = [
  { id: 1, label: 'ROUND TRIP' },
  { id: 2, label: 'ONE WAY' },
  { id: 3, label: 'MULTI-CITY' },
]

const FEWEST_FLIGHTS = 2
const MOST_FLIGHTS = 4

const dayOf = ({ date }: FlightRoute) => date?.from
const isDated = (route: FlightRoute) => Boolean(dayOf(route))

/** A flight stands between those around it that have a date. */
const boundsOf = (flights: FlightRoute[], index: number) => {
  const before = flights.slice(0, index).findLast(isDated)
  const after = flights.slice(index + 1).find(isDated)
  return { minDate: before && dayOf(before), maxDate: after && dayOf(after) }
}

/** Asks what a search for flights needs. */
export const FlightsTab = () => {
  const dispatch = useAppDispatch()
  const { tripType, roundTrip, oneWay, multiCity, passengerInfo } = useAppSelector(({ flights }) => flights)
  // The flight of several whose field was pressed last.
  const [activeIndex, setActiveIndex] = useState(0)
  const fromSheet = useRef<SheetRef>(null)
  const toSheet = useRef<SheetRef>(null)
  const calendar = useRef<SheetRef>(null)
  const travelersSheet = useRef<SheetRef>(null)
  const cabinSheet = useRef<SheetRef>(null)

  const isRoundTrip = tripType === 'RoundTrip'
  const isMultiCity = tripType === 'MultiCity'
  const { date } = (isRoundTrip ? roundTrip : isMultiCity ? multiCity[activeIndex] : oneWay) ?? {}
  const cabinClass = passengerInfo.cabinClass ?? 1

  const changeRoute = (field: keyof FlightRoute, value: FlightRoute[typeof field]) => {
    if (isRoundTrip) dispatch(updateRoundTrip({ [field]: value }))
    else if (isMultiCity) dispatch(updateMultiCity({ activeIndex, field, value } as Parameters<typeof updateMultiCity>[0]))
    else dispatch(updateOneWay({ [field]: value }))
  }
  const takeAirport = (field: 'from' | 'to') => (airport: AirportOption) => {
    void FlightsService.saveRecentSearchedLocations(airport)
    changeRoute(field, airport)
  }

  const openers = (index = 0) => {
    const open = (sheet: typeof fromSheet) => () => {
      setActiveIndex(index)
      sheet.current?.present()
    }
    return { onFromPress: open(fromSheet), onToPress: open(toSheet), onDatesPress: open(calendar) }
  }

  return (
    <View style={styles.form}>
      <Tabs
        activeTabId={tripTypes.indexOf(tripType) + 1}
        onTabItemPress={id => {
          const value = tripTypes[id - 1]
          if (value) dispatch(updateFlightsByField({ field: 'tripType', value }))
        }}
        tabs={tabs}
      />
      {isRoundTrip ? <FlightRouteFields {...openers()} isRoundTrip route={roundTrip} /> : null}
      {tripType === 'OneWay' ? (
        <FlightRouteFields {...openers()} nameOf={getLocationNameForFlight} route={oneWay} />
      ) : null}
      {isMultiCity
        ? multiCity.map((route, index) => (
            <View aria-label={`Flight ${index + 1}`} key={index} role="group" style={styles.flight}>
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
      <View style={styles.people}>
        <Input
          editable={false}
          icon="Traveler"
          onInputPress={() => travelersSheet.current?.present()}
          placeholder="1 Traveler"
          value={getTotalTravelersInfo(passengerInfo)}
        />
        <Input
          editable={false}
          icon="Seat"
          onInputPress={() => cabinSheet.current?.present()}
          placeholder="Economy"
          value={cabinClasses.find(({ id }) => id === cabinClass)?.name}
        />
      </View>

      <AirportSearchSheet ref={fromSheet} setDestinationValue={takeAirport('from')} title="Where from?" />
      <AirportSearchSheet ref={toSheet} setDestinationValue={takeAirport('to')} title="Where to?" />
      <DateRangeCalendarSheet
        {...(isMultiCity && boundsOf(multiCity, activeIndex))}
        dateRange={date && { startDate: date.from, endDate: date.to }}
        endDateText="Select return date"
        onClose={() => calendar.current?.close()}
        onDateSelection={(from, to) => changeRoute('date', isRoundTrip ? { from, to } : { from })}
        ref={calendar}
        singleDate={!isRoundTrip}
        snapPoints={['90%']}
        startDateText="Select departure date"
        title="When?"
      />
      <FlightTravelersSheet ref={travelersSheet} />
      <CabinSheet
        onChange={value => dispatch(updateFlightPassengerInfo({ field: 'cabinClass', value }))}
        ref={cabinSheet}
        value={cabinClass}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14) },
  flight: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(10),
    paddingBottom: normalize(16),
  },
  centred: { alignSelf: 'center', marginVertical: 0 },
  link: { fontSize: normalize(15) },
  people: { gap: normalize(14) },
})
