import filterIcon from '@assets/marks/filterIcon.png'
import { Image } from 'expo-image'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { MapRegion } from '@/platform/areaMap'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useIsOpen } from '@/platform/useIsOpen'
import { ExploreService } from '@/services/api/ExploreService'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelResult, HotelSearchFilter, HotelSearchRequest } from '@/services/records/hotels'
import type { SavedParams } from '@/services/records/routes'
import { hasNotch } from '@/services/utils/device'
import { failureText } from '@/services/utils/failure'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { hideToast } from '@/ui/toasts/showToast'

import { Maps } from './Maps'
import { convertGeoJSONToRegion, getBoundingPolygonWKT, hasMovedOn } from './mapAreas'
import { showMapWarning } from './showMapWarning'
import { ThemeSwitcher } from './ThemeSwitcher'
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

/** Around the hotels, when the border of their town isn't known. */
const regionAround = (hotels: HotelResult[]): MapRegion | undefined =>
  hotels.length
    ? {
        latitude: mean(hotels.map(({ GeoLocation }) => GeoLocation.Latitude)),
        longitude: mean(hotels.map(({ GeoLocation }) => GeoLocation.Longitude)),
        latitudeDelta: 0.031,
        longitudeDelta: 0.9101,
      }
    : undefined

/** The results of a search on a map, where people look for stays in other parts of it. */
export const StaysMapScreen: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { numberOfNights = 1, searchRequest = {}, themeId: givenTheme } = params
  const themeId = Number(givenTheme) || undefined
  const { top, bottom } = useSafeAreaInsets()
  const isOpen = useIsOpen()
  const { hotelsResult, hotelsOnMap, boundingPolygon, mapFailure, loadMapAgain } = useExploreContext()
  const theme = useStayTheme(themeId)
  const [areaHotels, setAreaHotels] = useState<HotelResult[]>([])
  const [moved, setMoved] = useState<MapRegion>()
  const [searched, setSearched] = useState<MapRegion>()
  const [isSearching, setSearching] = useState(false)
  const [dismissCard, setDismissCard] = useState(false)
  const [isThemeOn, setThemeOn] = useState(true)
  const newest = useRef(0)
  const { searchSessionId } = hotelsResult

  useEffect(() => {
    if (mapFailure) showMapWarning(failureText(mapFailure))
  }, [mapFailure])

  /** The hotels of a part of the map; undefined when a newer question was asked meanwhile. */
  const ask = async (region: MapRegion, withTheme: boolean) => {
    const { wktPolygon, radiusKm } = getBoundingPolygonWKT(region)
    const question = ++newest.current
    hideToast()
    setDismissCard(true)
    setTimeout(() => setDismissCard(false), DISMISS_MS)
    setSearching(true)
    const { CountryCode = '', CheckInDate = '', CheckOutDate = '', Rooms = [], locationPoint } = searchRequest
    const reply = await ExploreService.postHotelsOnMapV2(searchSessionId ?? '', {
      CountryCode,
      CheckInDate,
      CheckOutDate,
      Rooms,
      Region: wktPolygon,
      GeoLocation: { ...locationPoint, Radius: radiusKm * 1000 },
      themeId: withTheme ? (themeId ?? null) : null,
    })
    if (question !== newest.current || !isOpen()) return undefined
    setSearching(false)
    if (reply.error) showMapWarning(failureText(reply.error))
    return reply
  }

  const handleSearchThisArea = async () => {
    if (!searchSessionId || !moved) return
    if (getBoundingPolygonWKT(moved).radiusKm < SMALLEST_KM) return showMapWarning('Area is too small to search!')
    const reply = await ask(moved, isThemeOn)
    // A failed search is offered again.
    if (!reply || reply.error) return
    setSearched(moved)
    if (reply.Hotels.length) setAreaHotels(reply.Hotels)
    else showMapWarning('No hotels found in this area!')
  }

  const handleThemeToggle = async (isOn: boolean) => {
    setThemeOn(isOn)
    if (!searchSessionId) return
    const hasOutline = Object.keys(boundingPolygon).length > 0
    const region = hasOutline ? convertGeoJSONToRegion(boundingPolygon) : regionAround(hotelsOnMap)
    const reply = region && (await ask(region, isOn))
    if (reply && !reply.error) setAreaHotels(reply.Hotels)
  }

  const canSearch = moved && (!searched || hasMovedOn(searched, moved))
  return (
    <View style={styles.screen}>
      <Maps
        areaHotels={areaHotels}
        dismissCard={dismissCard}
        handleMapRegionChange={setMoved}
        isSearching={isSearching}
        numberOfNights={numberOfNights}
        searchHotelRequestDto={searchRequest}
      />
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
        <View pointerEvents="box-none" style={[styles.theme, { bottom: bottom + 16 }]}>
          <ThemeSwitcher
            isActive={isThemeOn}
            onToggle={handleThemeToggle}
            themeId={themeId}
            themeName={theme.displayName}
          />
        </View>
      ) : null}
    </View>
  )
}

const HEIGHT = 40

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: normalize(16),
    position: 'absolute',
    right: normalize(16),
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
  theme: { alignItems: 'center', left: normalize(16), position: 'absolute', right: normalize(16) },
})
