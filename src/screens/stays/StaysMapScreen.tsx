import filterIcon from '@assets/marks/filterIcon.png'
import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { MapRegion } from '@/platform/areaMap'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { ExploreService } from '@/services/api/ExploreService'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelResult, HotelSearchFilter, HotelSearchRequest } from '@/services/records/hotels'
import type { SavedParams } from '@/services/records/routes'
import { watchSavedAgain } from '@/services/store/localMarks'
import { hasNotch } from '@/services/utils/device'
import { failureText } from '@/services/utils/failure'
import { Text } from '@/ui'
import { useLatestRequest } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { hideToast } from '@/ui/toasts/showToast'

import { Maps } from './Maps'
import { convertGeoJSONToRegion, getBoundingPolygonWKT, hasMovedOn, placedHotels } from './mapAreas'
import { showMapWarning } from './showMapWarning'
import { THEME_MARGIN, ThemeSwitcher } from './ThemeSwitcher'
import { useStayTheme } from './useStayTheme'

type Params = SavedParams & {
  numberOfNights?: number
  searchRequest?: HotelSearchRequest
  themeId?: number | null
  filter?: HotelSearchFilter
}

const SMALLEST_KM = 0.5
const DISMISS_MS = 300

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** Fallback when the destination has no boundary polygon. */
const regionAround = (hotels: HotelResult[]): MapRegion | undefined => {
  const places = placedHotels(hotels).map(({ place }) => place)
  if (!places.length) return undefined
  return {
    latitude: mean(places.map(({ latitude }) => latitude)),
    longitude: mean(places.map(({ longitude }) => longitude)),
    latitudeDelta: 0.031,
    longitudeDelta: 0.9101,
  }
}

/** Stay results on a map, with a search in the visible area. */
export const StaysMapScreen: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { numberOfNights = 1, searchRequest = {}, themeId: givenTheme } = params
  const themeId = Number(givenTheme) || undefined
  const { top, bottom } = useSafeAreaInsets()
  const { hotelsResult, hotelsOnMap, boundingPolygon, mapFailure, loadMapAgain } = useExploreContext()
  const theme = useStayTheme(themeId)
  const [areaHotels, setAreaHotels] = useState<HotelResult[]>([])
  const [moved, setMoved] = useState<MapRegion>()
  const [searched, setSearched] = useState<MapRegion>()
  const areaRequest = useLatestRequest()
  const isSearching = areaRequest.isRunning
  const [dismissCard, setDismissCard] = useState(false)
  // State of the hotels on the map; `isThemeRequested` is that of the running request.
  const [isThemeOn, setThemeOn] = useState(true)
  const [isThemeRequested, setThemeRequested] = useState(true)
  const { searchSessionId } = hotelsResult

  useEffect(() => {
    if (mapFailure) showMapWarning(failureText(mapFailure))
  }, [mapFailure])

  const run = (region: MapRegion, withTheme: boolean, onFound: (found: HotelResult[]) => void) => {
    const { wktPolygon, radiusKm } = getBoundingPolygonWKT(region)
    hideToast()
    setDismissCard(true)
    setTimeout(() => setDismissCard(false), DISMISS_MS)
    const { CountryCode = '', CheckInDate = '', CheckOutDate = '', Rooms = [], locationPoint } = searchRequest
    const search = () =>
      ExploreService.postHotelsOnMapV2(searchSessionId ?? '', {
        CountryCode,
        CheckInDate,
        CheckOutDate,
        Rooms,
        Region: wktPolygon,
        GeoLocation: { ...locationPoint, Radius: radiusKm * 1000 },
        themeId: withTheme ? (themeId ?? null) : null,
      })
    const showSavedAgain = watchSavedAgain()
    void areaRequest.run(search, {
      onDone: ({ Hotels, error }) => {
        if (error) return showMapWarning(failureText(error))
        showSavedAgain(Hotels)
        onFound(Hotels)
      },
    })
  }

  const handleSearchThisArea = () => {
    if (!searchSessionId || !moved) return
    if (getBoundingPolygonWKT(moved).radiusKm < SMALLEST_KM) return showMapWarning('Area is too small to search!')
    setThemeRequested(isThemeOn)
    // Set after a successful response only, so that a failed search is offered again.
    run(moved, isThemeOn, found => {
      setSearched(moved)
      if (found.length) setAreaHotels(found)
      else showMapWarning('No hotels found in this area!')
    })
  }

  const handleThemeToggle = (isOn: boolean) => {
    const hasOutline = Object.keys(boundingPolygon).length > 0
    const region = hasOutline ? convertGeoJSONToRegion(boundingPolygon) : regionAround(hotelsOnMap)
    if (!searchSessionId || !region) return setThemeOn(isOn)
    setThemeRequested(isOn)
    run(region, isOn, found => {
      setThemeOn(isOn)
      setAreaHotels(found)
    })
  }

  // The area search needs a session id, which an empty search doesn't have.
  const canSearch = searchSessionId && moved && (!searched || hasMovedOn(searched, moved))
  return (
    <View style={styles.screen}>
      {/* Heading for screen readers: the screen has no visible title. */}
      <View accessible aria-label="Map of the stays" role="heading" style={styles.name} />
      <View pointerEvents="box-none" style={[styles.bar, { top: top + (hasNotch ? 0 : normalize(16)) }]}>
        <View style={[styles.control, styles.round]}>
          <Icon accessibilityLabel="Close" name="Close" onPress={goBack} size={20} />
        </View>
        {mapFailure ? (
          <Pressable
            onPress={() => {
              hideToast()
              loadMapAgain().catch(console.warn)
            }}
            role="button"
            style={({ pressed }) => [styles.control, pressed && styles.pressed]}
          >
            <Text body_1 style={styles.text}>
              Try again
            </Text>
          </Pressable>
        ) : canSearch ? (
          <Pressable
            aria-busy={isSearching}
            disabled={isSearching}
            onPress={handleSearchThisArea}
            role="button"
            style={({ pressed }) => [styles.control, pressed && styles.pressed]}
          >
            {isSearching ? null : <Icon color={colorPalette.cyan[900]} name="Search" size={18} />}
            <Text body_1 style={styles.text}>
              {isSearching ? 'Searching Area' : 'Search This Area'}
            </Text>
          </Pressable>
        ) : null}
        <Pressable
          onPress={() => openScreen('ExploreStack', { screen: 'FiltersModal', params: { searchRequest } })}
          role="button"
          style={({ pressed }) => [styles.control, pressed && styles.pressed]}
        >
          <Image source={filterIcon} style={styles.filter} />
          <Text body_1 style={styles.text}>
            Filter
          </Text>
        </Pressable>
      </View>
      {themeId && theme ? (
        <View pointerEvents="box-none" style={[styles.theme, { bottom: bottom + THEME_MARGIN }]}>
          <ThemeSwitcher
            isActive={isSearching ? isThemeRequested : isThemeOn}
            onToggle={handleThemeToggle}
            themeId={themeId}
            themeName={theme.displayName}
          />
        </View>
      ) : null}
      <Maps
        areaHotels={areaHotels}
        dismissCard={dismissCard}
        footerHeight={bottom + (theme ? normalize(76) : 8)}
        handleMapRegionChange={setMoved}
        isSearching={isSearching}
        numberOfNights={numberOfNights}
        searchHotelRequestDto={searchRequest}
      />
    </View>
  )
}

const HEIGHT = 40

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  name: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: normalize(16),
    position: 'absolute',
    right: normalize(16),
    // Rendered before the map, so that keyboard and screen readers reach the buttons first.
    zIndex: 1,
  },
  control: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: HEIGHT,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    flexDirection: 'row',
    gap: normalize(6),
    height: HEIGHT,
    paddingHorizontal: normalize(14),
  },
  round: { justifyContent: 'center', paddingHorizontal: 0, width: HEIGHT },
  pressed: { opacity: 0.75 },
  text: { fontWeight: '600' },
  filter: { height: 18, width: 18 },
  theme: { alignItems: 'center', left: normalize(16), position: 'absolute', right: normalize(16), zIndex: 1 },
})
