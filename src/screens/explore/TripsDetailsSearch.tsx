/*
 * Edits the destination, dates and rooms of a themed stay search and keeps the booking slice in
 * step. Each change goes both to the parent's setter and to the booking slice. Whenever the screen
 * gains focus, the existing search is copied to that slice again, or default dates are set if
 * there is none. A switch decides whether destinations come from the theme's popular ones or from
 * a city search.
 */
import { useIsFocused } from '@react-navigation/native'
import { addDays } from 'date-fns'
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import type { SheetRef } from '@/platform/sheet'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { ExploreService } from '@/services/api/ExploreService'
import { useLazyGetPopularDestionsQuery } from '@/services/api/tripsApi'
import type { CityOption, ThemePopularDestination } from '@/services/records/places'
import { storeDate, storeDestination, storeRooms } from '@/services/store/bookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import type { TripsSearchParams } from '@/services/store/tripsSlice'
import { dayText } from '@/services/utils/dates'
import { Input, RNSwitch, Text } from '@/ui'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'
import { StayFields } from '@/ui/rooms/StayFields'
import { normalize } from '@/ui/theme'

import { ThemeDestinationSheet } from './ThemeDestinationSheet'

type Props = {
  searchParams: TripsSearchParams
  setSearchParams: (fields: Partial<TripsSearchParams>) => void
  /** Offers only the theme's popular destinations. */
  isPopular: boolean
  setPopular: (isPopular: boolean) => void
}

const ONLY_POPULAR = 'Show only popular destinations for this theme.'

/**
 * The response is checked only for being an array; its rows are taken as cities unchecked.
 * Anything else rejects, so a bad response isn't mistaken for a search without results.
 */
const getLocations = async (text: string) => {
  const cities: unknown = await ExploreService.getCities(text)
  if (!Array.isArray(cities)) throw new Error('City search returned no list.')
  return cities as CityOption[]
}

/** Destination, dates and guests. They are copied to the booking slice, from which a booking takes its dates and rooms. */
export const TripsDetailsSearch = ({ searchParams, setSearchParams, isPopular, setPopular }: Props) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isOpen = useScreenActiveCheck()
  const [getPopularDestions] = useLazyGetPopularDestionsQuery()
  const destinations = useRef<SheetRef>(null)
  const roomsSheet = useRef<SheetRef>(null)
  const { themeId, CheckInDate, CheckOutDate, Destination, Rooms } = searchParams

  // Stores the dates for the booking and returns them in the shape the search parameters use, so
  // callers can pass the result straight to `setSearchParams`.
  const setDates = (from: string, to: string) => {
    const dates = { CheckInDate: from, CheckOutDate: to }
    dispatch(storeDate(dates))
    return dates
  }

  // An effect event sees the latest search parameters without being a dependency. The effect below
  // therefore runs on a change of focus, not after each edit.
  const fillIn = useEffectEvent(() => {
    // One of the three is enough to count as an existing search. Its dates are then copied as they
    // are, with an empty string for a missing one, and no defaults are filled in.
    if (CheckInDate || Destination || Rooms) {
      setDates(CheckInDate ?? '', CheckOutDate ?? '')
      if (Rooms) dispatch(storeRooms(Rooms))
      return
    }
    // The default is one night from tomorrow: on 10 May the stay runs from 11 to 12 May.
    const today = new Date()
    setSearchParams({ page: 0, ...setDates(dayText(addDays(today, 1)), dayText(addDays(today, 2))) })
  })
  // Another search may have overwritten the dates in the booking slice.
  useEffect(() => {
    if (isFocused) fillIn()
  }, [isFocused])

  const handlePopularDestinations = async () => {
    // The second argument prefers a cached result, so reopening the sheet for the same theme
    // needn't send a new request.
    const { data, isError } = await getPopularDestions(themeId ?? 0, true)
    // Rows without a `CityId` are dropped, and a response that isn't an array counts as empty.
    const found = Array.isArray(data) ? data.filter(({ CityId }) => CityId) : []
    // Asked after the request, because the user may have left in the meantime; the alerts would
    // then appear over another screen.
    if (!isOpen()) return found
    // A failure also leaves the list empty without cached data, so it is tested first and only one
    // alert shows.
    if (isError) showAlert('Could not get Popular destinations.')
    else if (!found.length) showAlert('No Popular destinations found.')
    return found
  }

  const setDestinationValue = (row: CityOption | ThemePopularDestination) => {
    // The presence of `CityId` marks a popular destination. Its id is copied to `cityId`, the name
    // searched cities use: a row with `CityId` 12 is saved with `cityId` 12 as well.
    setSearchParams({ Destination: 'CityId' in row ? { ...row, cityId: row.CityId } : row })
    // Popular destinations have none of the stored fields.
    dispatch(storeDestination('CityId' in row ? {} : row))
    destinations.current?.close()
  }

  return (
    <View style={styles.fields}>
      <Input
        editable={false}
        icon="Explore"
        onInputPress={() => destinations.current?.present()}
        placeholder="Destination"
        value={isPopular ? Destination?.CityName : Destination?.text}
      />
      <View style={styles.row}>
        <Text body_1 style={styles.rowText}>
          {ONLY_POPULAR}
        </Text>
        <RNSwitch aria-label={ONLY_POPULAR} checked={isPopular} onChange={setPopular} />
      </View>
      <StayFields
        checkIn={CheckInDate}
        checkOut={CheckOutDate}
        onDatesChange={(from, to) => {
          // A range with one end missing is ignored, so the search and the booking slice keep
          // their last complete dates.
          if (from && to) setSearchParams(setDates(from, to))
        }}
        onRoomsPress={() => roomsSheet.current?.present()}
        rooms={Rooms}
      />

      <ThemeDestinationSheet
        {...(isPopular
          ? { getLocations: handlePopularDestinations, isPopularDestinationActive: true }
          : { getLocations, isPopularDestinationActive: false })}
        ref={destinations}
        setDestinationValue={setDestinationValue}
        snapPoints={['90%']}
      />
      <RoomsSheet
        onApply={rooms => {
          // The rooms go to the search and the booking slice together; updating just one would let
          // the booking differ from what the fields show.
          setSearchParams({ Rooms: rooms })
          dispatch(storeRooms(rooms))
        }}
        ref={roomsSheet}
        rooms={Rooms}
        snapPoints={['90%']}
        startsUnder1
      />
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: normalize(14) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  rowText: { flex: 1 },
})
