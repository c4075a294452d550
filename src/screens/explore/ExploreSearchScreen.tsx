import { addDays } from 'date-fns'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { type PickedPlace, PlaceType } from '@/services/records/places'
import { resetFilters, setDates, setDestination } from '@/services/store/activitiesSlice'
import { storeDate, storeRooms } from '@/services/store/bookingSlice'
import { setCarDropOffType } from '@/services/store/carsSlice'
import { updateOneWay, updateRoundTrip } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { addRoomTraveler, removeRoomTraveler } from '@/services/store/staysSlice'
import { setIsFromTripDetail, setTripExploreId } from '@/services/store/tripsSlice'
import { dayText, formatFlightDate } from '@/services/utils/dates'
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
import { StaysTab } from './StaysTab'
import { bringsNews, openedStayRequest, placeFields, type SearchParams } from './stayRequest'
import { useCarForms } from './useCarForms'
import { useFlightSearch } from './useFlightSearch'

const STAYS = 1
const FLIGHTS = 2
const ACTIVITIES = 3
const CARS = 4

const tabs = [
  { id: STAYS, label: 'STAYS', icon: 'Stays' },
  { id: FLIGHTS, label: 'FLIGHTS', icon: 'Flights' },
  { id: ACTIVITIES, label: 'ACTIVITIES', icon: 'ActivitiesExplore' },
  { id: CARS, label: 'CARS', icon: 'CarExplore' },
]

/** One form for each product, and the button that searches for what it holds. */
export const ExploreSearchScreen: ScreenOf<SearchParams | undefined> = ({ route: { params } }) => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const [tab, setTab] = useState<number>(params?.tab ?? STAYS)
  const [request, setRequest] = useState<HotelSearchRequest>({})
  const [place, setPlace] = useState<PickedPlace>()
  // After a look at the cars a destination has to be picked anew.
  const [isPicked, setPicked] = useState(false)
  const cars = useCarForms()
  const onFlightSearchPress = useFlightSearch()
  const isFlightComplete = useAppSelector(({ flights }) => isFlightFormComplete(flights))
  const isActivityComplete = useAppSelector(({ activities: { date, destination } }) =>
    Boolean(date.from && date.to && destination.formatted_address),
  )
  const placeSheet = useRef<SheetRef>(null)
  const calendar = useRef<SheetRef>(null)
  const roomsSheet = useRef<SheetRef>(null)

  const setStay = (next: HotelSearchRequest) => {
    setRequest(next)
    // A hotel that is booked takes its dates and rooms from there.
    const { CheckInDate = '', CheckOutDate = '', Rooms } = next
    dispatch(storeDate({ CheckInDate, CheckOutDate }))
    if (Rooms) dispatch(storeRooms(Rooms))
  }
  const changeStay = (fields: HotelSearchRequest) => setStay({ ...request, ...fields })

  const goTo = (destination: PickedPlace) => {
    setPlace(destination)
    setPicked(true)
    // Things to do are looked for at the same place, until another one is chosen for them.
    if (destination.formatted_address) dispatch(setDestination(destination))
  }

  const takeTripDates = (from: string, to: string) => {
    const dates = { from: formatFlightDate(from), to: formatFlightDate(to) }
    dispatch(updateRoundTrip({ date: dates }))
    dispatch(updateOneWay({ date: { from: dates.from } }))
    dispatch(setDates({ date: dates }))
    cars.setDates({ from, to })
    dispatch(setIsFromTripDetail(false))
  }

  const isOpened = useRef(false)
  const open = useEffectEvent(() => {
    // Whoever comes back to change the search finds it as it was.
    if (isOpened.current && !bringsNews(params)) return
    isOpened.current = true
    const { isFromTripDetail, selectedTrip } = store.getState().trips
    const opened = openedStayRequest(params ?? {}, {
      current: request,
      place: isPicked ? place : undefined,
      trip: isFromTripDetail ? selectedTrip : undefined,
    })
    setStay(opened.request)
    if (params?.location) goTo(params.location)
    if (opened.tripDates) takeTripDates(opened.tripDates.CheckInDate, opened.tripDates.CheckOutDate)
  })
  useEffect(() => open(), [params])

  // What is booked later no longer belongs to the trip that opened the search.
  useEffect(
    () => () => {
      dispatch(setTripExploreId(''))
      dispatch(setIsFromTripDetail(false))
    },
    [dispatch],
  )

  const showTab = (next: number) => {
    if (next === tab) return
    setTab(next)
    if (next === CARS) setPicked(false)
    else cars.setType('SameDropOff')
    if (next === STAYS && (tab === CARS || (place && !isPicked))) {
      const { CheckInDate, CheckOutDate, CountryCode, locationPoint } = request
      setStay({ page: 0, Rooms: [{ AdultsCount: 1 }], CheckInDate, CheckOutDate, CountryCode, locationPoint })
      setPlace(undefined)
    }
  }

  const usualFirstDay = dayText(addDays(new Date(), 2))
  const canSearch = {
    [STAYS]: isPicked,
    [FLIGHTS]: isFlightComplete,
    [ACTIVITIES]: isActivityComplete,
    [CARS]: cars.isComplete,
  }[tab]

  const onSearch = () => {
    dispatch(setIsFromTripDetail(false))
    dispatch(setCarDropOffType(cars.type))
    if (tab === FLIGHTS) return void onFlightSearchPress()
    if (tab === CARS) return cars.search()
    if (tab === ACTIVITIES) {
      dispatch(resetFilters())
      return openScreen('ExploreStack', { screen: 'ActivityResults' })
    }
    const themeId = params?.themeId ?? request.themeId
    openScreen('ExploreStack', { screen: 'SearchModal', params: { searchRequest: { ...request }, place, themeId } })
  }

  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: top + normalize(8) }]}>
        <View style={styles.back}>
          <Icon
            accessibilityLabel="Back"
            color={colorPalette.white}
            name="ArrowLeft"
            onPress={() => {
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
        {tab === STAYS ? (
          <StaysTab
            handleCalendarSheetOpen={() => calendar.current?.present()}
            handlePresentModalPress={() => placeSheet.current?.present()}
            place={place}
            searchParams={request}
            showRoomsBottomSheet={() => roomsSheet.current?.present()}
          />
        ) : null}
        {tab === FLIGHTS ? <FlightsTab /> : null}
        {tab === ACTIVITIES ? <ActivitiesTab /> : null}
        {tab === CARS ? <CarsTab {...cars.form} /> : null}
      </KeyboardScrollView>
      <ScreenFooter sides={22}>
        <Button disabled={!canSearch} fullWidth onPress={onSearch} text="Search" type="primary" />
      </ScreenFooter>

      <PlacesSearchSheet
        ref={placeSheet}
        setDestinationValue={picked => {
          changeStay(placeFields(picked))
          goTo(picked)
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
        // What the form proposes by the calendar of UTC can also be chosen.
        minDate={dayText(request.CheckInDate) < usualFirstDay ? request.CheckInDate : undefined}
        onClose={() => calendar.current?.close()}
        onDateSelection={(CheckInDate, CheckOutDate) => changeStay({ CheckInDate, CheckOutDate })}
        ref={calendar}
        snapPoints={['94%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
      <RoomsSheet
        onApply={Rooms => changeStay({ Rooms })}
        onEdit={edit => {
          if (edit.type === 'addRoom') dispatch(addRoomTraveler())
          if (edit.type === 'removeRoom') dispatch(removeRoomTraveler(edit.room))
        }}
        ref={roomsSheet}
        rooms={request.Rooms}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { backgroundColor: colorPalette.cyan[900] },
  back: { alignItems: 'flex-start', paddingHorizontal: normalize(10) },
  tabs: { flex: 0, flexBasis: normalize(64), paddingHorizontal: normalize(10) },
  inactive: { opacity: 0.7 },
  form: { padding: normalize(22) },
})
