/*
 * Shows the flights found for one leg of the search, with the route, the progress and the filter
 * chips in a header above the list. The search result comes from `useLegOfSearch`, passes through
 * the stored filter in `visibleFlights`, and ends up as one `FlightCard` per option. Placeholders
 * or an error panel are laid over the list, which stays mounted all the while. Since the screens
 * of several legs can be mounted together and read the same store, the hooks at the end decide
 * which of them reacts to a scroll request, the return notice or a saved trip plan.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { FlashList, type FlashListRef } from '@/platform/longList'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useBackKey } from '@/platform/useBackKey'
import { useScreenBlur } from '@/platform/useScreenBlur'
import type { FlightOption, FlightSearchResult } from '@/services/records/flights'
import { ProductTab } from '@/services/records/routes'
import { shouldScrollUp } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { resetTripPlan } from '@/services/store/tripPlanSlice'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { isNotFound } from '@/services/utils/failure'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'
import { hideToast, SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

import { FilterButtons } from './FilterButtons'
import { FlightCard } from './FlightCard'
import { FlightCardLoader } from './FlightCardLoader'
import { FlightProgress } from './FlightProgress'
import { FlightSearchBar } from './FlightSearchBar'
import { getTag, searchedDetails, searchedRoute, visibleFlights } from './flightResults'
import { useLegOfSearch } from './useLegOfSearch'

/**
 * Declared outside the component so that renders without a result pass the same array instead of a
 * new one each time.
 */
const NO_OPTIONS: FlightOption[] = []
/**
 * `FlightCard` mounts its details sheet for any defined `legDetails`, and an empty array counts as
 * defined.
 */
const NO_DETAILS: FlightSearchResult['legDetails'] = []

/** Results of one leg, from 1; the screens of earlier legs stay below in the stack. */
export const ExploreFlights: ScreenOf<{ nextFlight?: number } | undefined> = ({ route: { params } }) => {
  // The first results screen may be opened without params, which makes it leg 1. The number picks
  // the search, the progress shown and the figures behind the airline filter.
  const leg = params?.nextFlight ?? 1
  const { top } = useSafeAreaInsets()
  const { data: result, isLoading: isSearching, error, retry } = useLegOfSearch(leg)
  const search = useAppSelector(({ flights }) => flights)
  const filter = useAppSelector(({ flightFilter }) => flightFilter)
  // Passed to the list as `onScroll`, which reports at most about every 16 ms because of
  // `scrollEventThrottle`.
  const hideTabBar = useScrolledDown()
  // The setter goes through each card to its details sheet, so work started there can cover this
  // list with the placeholders even though this leg's own search has finished.
  const [showLoader, setShowLoader] = useState(false)
  const list = useRef<FlashListRef<FlightOption>>(null)
  const { tripType, passengerInfo, payload, filters } = search
  // Either source is enough: the search of this leg, or the flag raised from a card's sheet.
  const isLoading = isSearching || showLoader
  // A "not found" error is an answer, not a failure: the list stays visible, and without a result
  // its heading reads "0 flights found". As the value is false during loading, a retry swaps the
  // error panel for the placeholders, and `NotLoaded` can be given a fixed `isFetching`.
  const hasFailed = !isLoading && error !== undefined && !isNotFound(error)

  useScrollToTop(() => list.current?.scrollToOffset({ animated: true, offset: 0 }))
  // The back key leads to the search form on its flights tab, whichever leg is shown, while the
  // arrow in the header calls `goBack`.
  useBackKey(() => openScreen('ExploreStack', { screen: 'ExploreSearch', params: { tab: ProductTab.Flights } }))
  useReturnNotice(leg)
  useSavedReport()

  // The heading counts this filtered list, not all options of the result: with 40 found and 12
  // left by the filter it reads "12 flights found".
  const options = visibleFlights(result?.flightOptions ?? NO_OPTIONS, filter, filters.duration)
  // While a search runs, the count is taken from the form's current passengers. Infants are merged
  // into `children`, so 2 adults, 1 child and 1 infant are passed on as 2 adults and a `children`
  // array of two.
  const { adults, children, infants } = passengerInfo
  // `payload` is set only once the first search has been answered.
  const searched = isSearching ? { passengersInfo: { adults, children: [...infants, ...children] } } : payload
  const description = searchedDetails(search, getTotalTravellersForFlights(searched))

  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: top + normalize(12) }]}>
        <FlightSearchBar
          description={description}
          destination={searchedRoute(search)}
          onBack={goBack}
          onPress={() => openScreen('ExploreStack', { screen: 'ExploreSearch' })}
        />
        {tripType === 'OneWay' ? null : <FlightProgress leg={leg} />}
        <FilterButtons nextFlight={leg} />
      </View>
      <View style={styles.results}>
        {/* Stays mounted below the placeholders to keep its scroll position, but not focusable. */}
        <View aria-hidden={isLoading} style={styles.results} {...(Platform.OS === 'web' && { inert: isLoading })}>
          <FlashList
            contentContainerStyle={styles.list}
            data={options}
            drawDistance={SCREEN_HEIGHT}
            keyExtractor={({ itineraryId }) => itineraryId}
            // Otherwise the list follows the visible item when the order changes.
            maintainVisibleContentPosition={{ disabled: true }}
            ListHeaderComponent={
              isLoading || hasFailed ? null : (
                <Text aria-level={1} h6 role="heading" style={styles.count}>{`${options.length} flights found`}</Text>
              )
            }
            onScroll={hideTabBar}
            ref={list}
            renderItem={({ item: { itineraryId, legs, summary, baggages } }) => (
              <FlightCard
                baggages={baggages}
                description={description}
                id={itineraryId}
                legDetails={result?.legDetails ?? NO_DETAILS}
                legs={legs}
                nextFlight={leg}
                setShowLoader={setShowLoader}
                summary={summary}
                tag={result ? getTag(summary, result.filters) : ''}
                tripType={tripType}
              />
            )}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
          />
        </View>
        {isLoading ? <Loading /> : null}
        {hasFailed ? (
          <View style={styles.instead}>
            <NotLoaded
              error={error}
              isFetching={false}
              isTitle
              onRetry={retry}
              title="The flights couldn't be loaded"
            />
          </View>
        ) : null}
      </View>
    </View>
  )
}

/**
 * `accessible` makes the whole block one element, so a screen reader announces the label once
 * instead of stepping through the bars. It fills the results area and hides the list that remains
 * mounted beneath it.
 */
const Loading = () => (
  <View accessible aria-busy aria-label="Searching for flights" role="progressbar" style={styles.instead}>
    <Skeleton style={styles.countBar} />
    <FlightCardLoader />
    <FlightCardLoader />
    <FlightCardLoader />
    <FlightCardLoader />
  </View>
)

/** The flag is shared with the activity results; the focused list handles it. */
const useScrollToTop = (scroll: () => void) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  // Raised by the "Done" button of the filter sheets.
  const isWanted = useAppSelector(({ activities }) => activities.shouldScrollUp)
  // Gives the effect below the latest `scroll` without listing it as a dependency. The callback is
  // new on each render and would otherwise rerun the effect every time.
  const follow = useEffectEvent(scroll)
  // Drops a request left by an earlier screen.
  useEffect(() => {
    dispatch(shouldScrollUp(false))
  }, [dispatch])
  useEffect(() => {
    // Results screens lower in the stack see the same flag. Without the focus check one of them
    // could scroll its own hidden list and clear the request before the visible one follows it.
    if (!isWanted || !isFocused) return
    follow()
    // Lowering the flag lets the next "Done" raise it again; if it stayed true, a second request
    // would change nothing and the effect wouldn't run.
    dispatch(shouldScrollUp(false))
  }, [dispatch, isFocused, isWanted])
}

/**
 * Tells the user that the outbound flight is taken and a return flight is to be chosen.
 */
const useReturnNotice = (leg: number) => {
  const { tripType, roundTrip } = useAppSelector(({ flights }) => flights)
  // A ref and not state, because nothing drawn depends on it. It records whether this screen's own
  // toast is up.
  const isShown = useRef(false)
  const showNotice = useEffectEvent(() => {
    // Multi-city trips also have a leg 2, but that one isn't a return flight.
    if (leg !== 2 || tripType !== 'RoundTrip') return
    // Keeps the part before the first comma: "Paris, France" gives "Paris". A missing location
    // gives an empty string instead of an error.
    const [city] = (roundTrip.to?.location ?? '').split(',')
    isShown.current = true
    showToast({
      text1: `Flight to ${city} selected. Choose a return flight.`,
      visibilityTime: 10_000,
      // Once the toast has gone by itself, leaving the screen must not hide a toast that someone
      // else has shown since.
      onHide: () => {
        isShown.current = false
      },
      props: { backgroundColor: SUCCESS_BACKGROUND },
    })
  })
  // Runs on mount only, so coming back to this screen from a later one doesn't repeat the notice.
  useEffect(() => showNotice(), [])
  // A toast that waits below the details sheet would otherwise appear on the fare choice.
  useScreenBlur(() => {
    if (isShown.current) hideToast()
  })
}

/** The save screen has already shown its toast. */
const useSavedReport = () => {
  const dispatch = useAppDispatch()
  const isSaved = useAppSelector(({ tripPlan }) => tripPlan.tripPlanAdded)
  useEffect(() => {
    // Clears the flag as soon as it is seen, also when it was set before this screen was mounted.
    if (isSaved) dispatch(resetTripPlan())
  }, [dispatch, isSaved])
}

/**
 * `instead` fills the results area and has the screen's own background, so nothing of the list
 * shows through. The header's `zIndex` keeps it above that area.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  header: { backgroundColor: colorPalette.white, gap: 15, paddingBottom: normalize(12), zIndex: 1 },
  results: { flex: 1 },
  list: { paddingBottom: normalize(110) },
  count: { fontWeight: '700', marginVertical: normalize(14), textAlign: 'center' },
  instead: { ...StyleSheet.absoluteFill, backgroundColor: colorPalette.navyBlue[200], overflow: 'hidden' },
  countBar: {
    alignSelf: 'center',
    borderRadius: 6,
    height: normalize(18),
    marginVertical: normalize(16),
    width: normalize(150),
  },
})
