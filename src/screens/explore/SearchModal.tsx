/*
 * Runs a stay search behind a waiting animation and then hands over to the results. An effect
 * starts one run per request or attempt; the run saves the request, asks for the hotels, starts
 * the map search and moves the phase on. A second effect watches the phase and replaces the screen
 * once it is focused. Both the effect and the running search hold the same run object, which is
 * how a cleanup tells the search that its answer is no longer wanted.
 */
import waitingGlobe from '@assets/pictures/waiting-globe.webp'
import waitingPlane from '@assets/pictures/waiting-plane.webp'
import { useIsFocused } from '@react-navigation/native'
import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { goBack, replaceInStack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { ExploreService } from '@/services/api/ExploreService'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import { useAppDispatch } from '@/services/store/hooks'
import { setMapFilters, setShouldFiltersReset } from '@/services/store/staysSlice'
import { showFailure } from '@/services/utils/failure'
import { Button, Text } from '@/ui'
import { Turning } from '@/ui/button/Turning'
import { colorPalette, normalize } from '@/ui/theme'

type Params = {
  /** Each new object starts a search. */
  searchRequest?: HotelSearchRequest
  /**
   * Not used by the search itself. It is passed on to the results together with themeId and
   * isTrips.
   */
  place?: PickedPlace
  themeId?: number | null
  isTrips?: boolean
}

/**
 * A run starts at 'searching' and ends at 'found' or 'failed'. "Try again" leads from 'failed'
 * back to 'searching'.
 */
type Phase = 'searching' | 'found' | 'failed'

const WAITING = 'Hang tight!\nWe are circling the world for \n your travel options!'

/** Runs a stay search, then is replaced by the results, so that Back returns to the form. */
export const SearchModal: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const { searchRequest, place, themeId, isTrips } = params ?? {}
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const { getCityHotelsV2, getHotelsMapV2, dropSearch } = useExploreContext()
  const [phase, setPhase] = useState<Phase>('searching')
  // A dependency of the search effect, so raising it repeats the search with the same request
  // object.
  const [attempt, setAttempt] = useState(1)

  const search = useEffectEvent(async (run: { isCurrent: boolean; isSearching: boolean }) => {
    // Removes the page and the sorting along with RequestType, so the saved recent search holds
    // just the remaining fields. The search then starts at page 0, whichever page the incoming
    // request named.
    const { RequestType: _, page: __, sortBy: ___, sortOrder: ____, ...base } = searchRequest ?? {}
    await ExploreService.saveRecentSearchedHotelRequest(base)
    // The save takes time, and the screen may have closed or received a new request meanwhile.
    // Stopping here keeps an outdated run from starting its search.
    if (!run.isCurrent) return
    const request = { ...base, page: 0 }
    try {
      // True just while the hotel search is pending. The cleanup reads it to decide whether there
      // is a search to drop.
      run.isSearching = true
      const searchSessionId = (await getCityHotelsV2(request)) ?? ''
      run.isSearching = false
      if (!run.isCurrent) return
      // The map search isn't awaited, so the results can open before it ends. If it fails, the
      // failure is logged and the found hotels still show.
      getHotelsMapV2(searchSessionId, request).catch((error: unknown) => console.warn('Map search failed:', error))
      // The filters are reset before the phase changes, so the results screen doesn't open with
      // those of an earlier search.
      dispatch(setShouldFiltersReset(true))
      dispatch(setMapFilters({}))
      setPhase('found')
    } catch (error) {
      console.warn('Stay search failed:', error)
      run.isSearching = false
      // A run that was replaced or closed logs its error but shows nothing, so it can't put a
      // newer run into the failed phase.
      if (!run.isCurrent) return
      setPhase('failed')
      showFailure(error)
    }
  })

  useEffect(() => {
    const run = { isCurrent: true, isSearching: false }
    setPhase('searching')
    void search(run)
    return () => {
      run.isCurrent = false
      // After a successful search isSearching is false, so the unmount caused by the replacement
      // doesn't drop the search whose results are about to show.
      if (run.isSearching) dropSearch()
    }
  }, [searchRequest, attempt, dropSearch])

  // Passes on the request as it was received, not the copy with the page reset. A themeId of
  // undefined or 0 becomes null.
  const showResults = useEffectEvent(() =>
    replaceInStack('ExploreStack', 'ExploreStays', {
      searchRequest,
      stays: true,
      isTrips,
      themeId: themeId || null,
      place,
      tripPlanAdded: false,
      wishlistAdded: false,
      addedTripsNames: [],
    }),
  )
  // Navigate only while focused: another screen may have been opened above.
  useEffect(() => {
    // If the search ends while another screen is on top, the phase stays 'found'. The change of
    // isFocused runs this again on return, and the results open then.
    if (phase === 'found' && isFocused) showResults()
  }, [phase, isFocused])

  const plane = <Image contentFit="contain" source={waitingPlane} style={styles.plane} />
  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.animation}>
        <Image contentFit="contain" source={waitingGlobe} style={styles.globe} />
        {phase !== 'failed' ? (
          <Turning durationMs={4000} style={styles.orbit}>
            {plane}
          </Turning>
        ) : (
          <View style={styles.orbit}>{plane}</View>
        )}
      </View>
      {phase === 'failed' ? (
        <>
          <Text aria-level={1} h4 role="heading" style={styles.text}>
            Your search didn't get through.
          </Text>
          <Button onPress={() => setAttempt(attempt + 1)} style={styles.button} text="Try again" type="primary" />
        </>
      ) : (
        <Text aria-live="polite" h4 style={styles.text}>
          {WAITING}
        </Text>
      )}
      <Button onPress={goBack} style={styles.button} text="Change search" type="tertiary" />
    </View>
  )
}

const SIZE = normalize(212)

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: normalize(16),
  },
  animation: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
  globe: { height: normalize(128), width: normalize(128) },
  orbit: { alignItems: 'center', height: SIZE, position: 'absolute', width: SIZE },
  plane: { height: normalize(44), width: normalize(44) },
  text: { fontWeight: '700', marginVertical: normalize(24), textAlign: 'center' },
  button: { alignSelf: 'center' },
})
