/*
 * Collects destination, dates and rooms for a themed trip and opens the search with them. The
 * values live in the trips slice: the form receives them whole and sends back only the changed
 * fields. The footer button stays disabled until dates, a destination name and at least one room
 * are present.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setTripDetails } from '@/services/store/tripsSlice'
import { ExploreFooter, HeaderStack, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { TripsDetailsSearch } from './TripsDetailsSearch'

/** Second step of exploring by theme: destination, dates and guests of the stay search. */
export const TripsDetails: ScreenOf = () => {
  const dispatch = useAppDispatch()
  // The search gets a copy with `themeId` set to null, so the theme in the store stays as it was.
  const searchParams = useAppSelector(({ trips }) => trips.tripsSearchParams)
  // Local, so it starts switched off whenever the screen mounts. It is kept here rather than in
  // the form because the footer's check depends on it too.
  const [isPopular, setPopular] = useState(false)
  const [isExplained, setExplained] = useState(false)

  const { CheckInDate, CheckOutDate, Destination, Rooms } = searchParams
  // Popular destinations carry their name in `CityName`, searched cities in `text`. With a
  // destination that has only `text`, turning the switch on leaves the name undefined and disables
  // the button until another is picked.
  const destinationName = isPopular ? Destination?.CityName : Destination?.text

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Explore By Theme" />
      <ScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <Text h4 role="heading" style={styles.title}>
          What are your trip details?
        </Text>
        <TripsDetailsSearch
          isPopular={isPopular}
          searchParams={searchParams}
          setPopular={setPopular}
          setSearchParams={fields => dispatch(setTripDetails(fields))}
        />
      </ScrollView>
      <ExploreFooter
        activePage={2}
        buttonText="Start exploring"
        isDisabled={!(CheckInDate && CheckOutDate && destinationName && Rooms?.length)}
        isOpened={isExplained}
        nextPage={() =>
          openScreen('ExploreStack', {
            screen: 'SearchModal',
            params: { searchRequest: { ...searchParams, themeId: null }, isTrips: true },
          })
        }
        setIsOpened={setExplained}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  // Room for the footer's tab, which overlaps the page.
  content: { paddingBottom: normalize(48), paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  title: { fontWeight: '700', marginBottom: normalize(20) },
})
