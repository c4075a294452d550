/*
 * Hosts the stay, flight, activity and car searches under one header with tabs, with a single
 * Search button that serves whichever tab is open. Stay and car forms live in hooks called here,
 * while for flights and activities the screen reads from the store only whether enough is filled
 * in. The sheets for the stay form are mounted at this level and opened through refs, and their
 * results go back into that form. Switching tabs resets parts of the forms, and leaving the screen
 * cuts its link to a trip in the store.
 */
import { useIsFocused } from '@react-navigation/native'
import { addDays } from 'date-fns'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useClockValue } from '@/platform/useClockValue'
import { PlaceType } from '@/services/records/places'
import { ProductTab } from '@/services/records/routes'
import { resetFilters, setDates } from '@/services/store/activitiesSlice'
import { setCarDropOffType } from '@/services/store/carsSlice'
import { dayBegun } from '@/services/store/dayBegun'
import { updateOneWay, updateRoundTrip } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { addRoomTraveler, removeRoomTraveler } from '@/services/store/staysSlice'
import { setIsFromTripDetail, setTripExploreId } from '@/services/store/tripsSlice'
import { dayText, formatFlightDate, readDay } from '@/services/utils/dates'
import { Button, Tabs } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { afterChoice } from '@/ui/places/afterChoice'
import { PlacesSearchSheet } from '@/ui/places/PlacesSearchSheet'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import { colorPalette, normalize } from '@/ui/theme'

import { ActivitiesTab } from './ActivitiesTab'
import { CarsTab } from './CarsTab'
import { FlightsTab } from './FlightsTab'
import { isFlightFormComplete } from './flightRequest'
import { isKnownPlace } from './isKnownPlace'
import { StaysTab } from './StaysTab'
import type { SearchParams } from './stayRequest'
import { useCarForms } from './useCarForms'
import { useFlightSearch } from './useFlightSearch'
import { useStayForm } from './useStayForm'

/**
 * The ids also key `canSearch` and choose the form that is drawn. A new entry needs a branch in
 * `onSearch` as well, because a tab without one falls through to the stay search.
 */
const tabs = [
  { id: ProductTab.Stays, label: 'STAYS', icon: 'Stays' },
  { id: ProductTab.Flights, label: 'FLIGHTS', icon: 'Flights' },
  { id: ProductTab.Activities, label: 'ACTIVITIES', icon: 'ActivitiesExplore' },
  { id: ProductTab.Cars, label: 'CARS', icon: 'CarExplore' },
]

export const ExploreSearchScreen: ScreenOf<SearchParams | undefined> = ({ route: { params } }) => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  // The route's tab counts for the first render only; after that the tab changes through
  // `showTab`.
  const [tab, setTab] = useState<ProductTab>(params?.tab ?? ProductTab.Stays)
  const cars = useCarForms()
  const onFlightSearchPress = useFlightSearch()
  const isFlightComplete = useAppSelector(({ flights }) => isFlightFormComplete(flights))
  // `Boolean` turns the address text into true or false, so typing a different address does not
  // re-render the screen unless completeness itself flips.
  const isActivityComplete = useAppSelector(({ activities: { date, destination } }) =>
    Boolean(date.from && date.to && destination.formatted_address),
  )
  const placeSheet = useRef<SheetRef>(null)
  const calendar = useRef<SheetRef>(null)
  const roomsSheet = useRef<SheetRef>(null)

  // Spreads one pair of dates over the other products' forms; `useStayForm` receives it as a
  // callback. The store gets formatted dates, and the one-way flight takes only the first day.
  const applyTripDates = ({ from, to }: { from: string; to: string }) => {
    const dates = { from: formatFlightDate(from), to: formatFlightDate(to) }
    dispatch(updateRoundTrip({ date: dates }))
    dispatch(updateOneWay({ date: { from: dates.from } }))
    dispatch(setDates({ date: dates }))
    // The car forms take the dates as they came in, not the formatted texts used for the store.
    cars.setDates({ from, to })
    dispatch(setIsFromTripDetail(false))
  }

  const stay = useStayForm(params, applyTripDates)

  const isFocused = useIsFocused()
  // Kept as text because the effect below compares it by value; a new Date object would count as a
  // change each time.
  const today = useClockValue(() => dayText(new Date()))
  // As an effect event this sees the latest `today` and `cars` without listing `cars` as a
  // dependency, which could otherwise rerun the effect whenever that object is rebuilt.
  const clearPastDates = useEffectEvent(() => {
    dispatch(dayBegun(today))
    cars.clearPastDates(today)
  })
  useEffect(() => {
    // Runs on gaining focus and when the day changes in view. A day that changes while another
    // screen has the focus is caught up on return.
    if (isFocused) clearPastDates()
  }, [isFocused, today])

  // Later bookings must not be attached to the trip that opened the search.
  useEffect(
    () => () => {
      // `dispatch` keeps its identity, so this cleanup waits for the unmount; merely losing focus
      // does not trigger it.
      dispatch(setTripExploreId(''))
      dispatch(setIsFromTripDetail(false))
    },
    [dispatch],
  )

  // Pressing the open tab must do nothing, or the resets below would wipe input the user is still
  // working on.
  const showTab = (next: ProductTab) => {
    if (next === tab) return
    setTab(next)
    // Opening Cars drops the stay's pick, and opening another tab puts the car form back to
    // 'SameDropOff'. A different drop-off choice therefore lasts only while Cars is open.
    if (next === ProductTab.Cars) stay.clearPick()
    else cars.setType('SameDropOff')
    // `tab` still holds the tab being left, since `setTab` takes effect on the next render. Going
    // from Cars to Stays resets the stay form in every case; going from Flights to Stays resets it
    // only if a place is set and the form is incomplete.
    if (next === ProductTab.Stays && (tab === ProductTab.Cars || (stay.place && !stay.isComplete))) stay.reset()
  }

  // The stay tab and the calendar and rooms sheets all show this same request.
  const { request } = stay
  // With today on the 10th this is the 12th. The calendar gets an explicit `minDate` only if the
  // check-in falls before this day.
  const defaultFirstDay = dayText(addDays(readDay(today), 2))
  // Only the open tab's entry is picked, so an unfinished form on another tab does not block the
  // button.
  const canSearch = {
    [ProductTab.Stays]: stay.isComplete,
    [ProductTab.Flights]: isFlightComplete,
    [ProductTab.Activities]: isActivityComplete,
    [ProductTab.Cars]: cars.isComplete,
  }[tab]

  // Both dispatches come before the branches, so they apply to each kind of search, and the car
  // search starts with its drop-off type already in the store.
  const onSearch = () => {
    dispatch(setIsFromTripDetail(false))
    dispatch(setCarDropOffType(cars.type))
    // `void` discards what the flight handler returns, so this branch gives nothing back to the
    // button.
    if (tab === ProductTab.Flights) return void onFlightSearchPress()
    if (tab === ProductTab.Cars) return cars.search()
    if (tab === ProductTab.Activities) {
      // Reset before navigating, so that the results screen does not open with filters from an
      // earlier activity search.
      dispatch(resetFilters())
      return openScreen('ExploreStack', { screen: 'ActivityResults' })
    }
    // Reached for Stays, as the other tabs have returned by now.
    stay.search()
  }

  return (
    <View style={styles.screen}>
      <LightStatusBar />
      <View style={[styles.header, { paddingTop: top + normalize(8) }]}>
        {/* Heading for screen readers: the screen has no visible title. */}
        <View accessible aria-label="Search" role="heading" style={styles.name} />
        <View style={styles.back}>
          <Icon
            accessibilityLabel="Back"
            color={colorPalette.white}
            name="ArrowLeft"
            onPress={() => {
              // The store is updated before navigation starts; the unmount cleanup does the same
              // again later, and also covers leaving without this button.
              dispatch(setIsFromTripDetail(false))
              goBack()
            }}
            size={normalize(30)}
          />
        </View>
        <Tabs
          activeTabId={tab}
          isNotActiveLabelStyles={styles.inactive}
          isRounded
          onTabItemPress={showTab}
          style={styles.tabs}
          tabs={tabs}
          variant="blue"
        />
      </View>
      <KeyboardScrollView contentContainerStyle={styles.form} showsVerticalScrollIndicator={false}>
        {tab === ProductTab.Stays ? (
          <StaysTab
            handleCalendarSheetOpen={() => calendar.current?.present()}
            handlePresentModalPress={() => placeSheet.current?.present()}
            place={stay.place}
            searchParams={request}
            showRoomsBottomSheet={() => roomsSheet.current?.present()}
          />
        ) : null}
        {tab === ProductTab.Flights ? <FlightsTab /> : null}
        {tab === ProductTab.Activities ? <ActivitiesTab /> : null}
        {tab === ProductTab.Cars ? <CarsTab {...cars.form} /> : null}
      </KeyboardScrollView>
      <ScreenFooter>
        <Button disabled={!canSearch} fullWidth onPress={onSearch} text="Search" type="primary" />
      </ScreenFooter>

      <PlacesSearchSheet
        ref={placeSheet}
        setDestinationValue={picked => {
          // An unknown place is ignored and the sheet stays open, so the user can pick again.
          if (!isKnownPlace(picked)) return
          stay.pickPlace(picked)
          afterChoice(() => placeSheet.current?.close())
        }}
        snapPoints={['94%']}
        type={PlaceType.STAYS}
      />
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate: request.CheckInDate, endDate: request.CheckOutDate }}
        displayDurationInNight
        endDateText="Select a check-out date"
        // The proposed check-in is a UTC date and can be earlier than the calendar's default first day.
        minDate={dayText(request.CheckInDate) < defaultFirstDay ? request.CheckInDate : undefined}
        onClose={() => calendar.current?.close()}
        onDateSelection={(CheckInDate, CheckOutDate) => stay.change({ CheckInDate, CheckOutDate })}
        ref={calendar}
        snapPoints={['94%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
      <RoomsSheet
        onApply={Rooms => stay.change({ Rooms })}
        onEdit={edit => {
          // Adding or removing a room reaches the store at the moment of the edit, whereas
          // `request.Rooms` changes only through `onApply`. Other edit types are passed over here.
          if (edit.type === 'addRoom') dispatch(addRoomTraveler())
          if (edit.type === 'removeRoom') dispatch(removeRoomTraveler(edit.room))
        }}
        ref={roomsSheet}
        rooms={request.Rooms}
      />
    </View>
  )
}

/**
 * `name` stretches the invisible heading over the whole header, and its `pointerEvents` keeps it
 * from taking touches meant for the Back icon and the tabs.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { backgroundColor: colorPalette.cyan[900] },
  back: { alignItems: 'flex-start', paddingHorizontal: normalize(10) },
  tabs: { flex: 0, flexBasis: normalize(64), paddingHorizontal: normalize(10) },
  name: { ...StyleSheet.absoluteFill, outlineOffset: -6, pointerEvents: 'none' },
  inactive: { opacity: 0.7 },
  form: { padding: normalize(16) },
})
