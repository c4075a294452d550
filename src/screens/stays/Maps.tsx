import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native'

import { AreaMap, type AreaMapRef, MapMarker, type MapRegion } from '@/platform/areaMap'
import { Carousel } from '@/platform/carousel'
import { AddToTripSheet } from '@/screens/trip-plan'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelResult, HotelSearchRequest } from '@/services/records/hotels'
import { useAppSelector } from '@/services/store/hooks'
import { savedMarksOf } from '@/services/store/staysSlice'
import { filterHotels } from '@/services/utils/filterHotels'
import { formatToDollar } from '@/services/utils/prices'
import { pricePerNight } from '@/services/utils/stayPrices'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, SCREEN_WIDTH } from '@/ui/theme'

import { HotelMapCard, MAP_CARD_HEIGHT } from './HotelMapCard'
import { convertGeoJSONToRegion, outlineOf, placedHotels } from './mapAreas'
import { PriceMarker } from './PriceMarker'
import { showMapWarning } from './showMapWarning'
import { generateDescription } from './stayResults'

type Props = {
  searchHotelRequestDto: HotelSearchRequest
  numberOfNights?: number
  /** Replace the hotels of the search when not empty. */
  areaHotels?: HotelResult[]
  /** Called after the user has moved the map. */
  handleMapRegionChange: (region: MapRegion) => void
  isSearching: boolean
  dismissCard: boolean
  /** Height at the lower edge that the cards must not cover. */
  footerHeight: number
}

const NOTHING_FOUND = "Sorry, we don't have any results matching your search. Try changing some details."
const MARGINS = { top: 100, right: 100, bottom: 200, left: 100 }
const CARD_WIDTH = SCREEN_WIDTH - 46
/** Number of cards rendered on each side of the current one. */
const CARDS_AHEAD = 2
const useNativeDriver = Platform.OS !== 'web'

const regionOf = (
  { boundingPolygon }: Pick<ReturnType<typeof useExploreContext>, 'boundingPolygon'>,
  { locationPoint }: HotelSearchRequest,
): MapRegion | undefined => {
  const area = Object.keys(boundingPolygon).length ? convertGeoJSONToRegion(boundingPolygon) : undefined
  if (area) return area
  const [latitude, longitude] = [Number(locationPoint?.Lat), Number(locationPoint?.Lng)]
  return latitude && longitude ? { latitude, longitude, latitudeDelta: 0.091, longitudeDelta: 0.0901 } : undefined
}

export const Maps = ({
  searchHotelRequestDto,
  numberOfNights = 1,
  areaHotels = [],
  handleMapRegionChange,
  isSearching,
  dismissCard,
  footerHeight,
}: Props) => {
  const { hotelsOnMap, hotelsResult, selectedFilters, mapFailure, boundingPolygon, isMapKnown } = useExploreContext()
  const stays = useAppSelector(state => state.stays)
  const map = useRef<AreaMapRef>(null)
  const tripSheet = useRef<SheetRef>(null)
  const [selected, setSelected] = useState<HotelResult>()
  const [visited, setVisited] = useState<Partial<Record<number, HotelResult>>>({})
  const [isVeiled, setVeiled] = useState(true)
  const { height } = useWindowDimensions()
  // From 0 (closed) to 1 (open), so that the cards follow a resized window.
  const [progress] = useState(() => new Animated.Value(0))
  const stripTop = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [height * 0.88, Math.min(height * 0.65, height - footerHeight - MAP_CARD_HEIGHT)],
  })

  const hotels = areaHotels.length
    ? filterHotels(areaHotels, selectedFilters, hotelsResult.Filters?.priceRangeFilter)
    : hotelsOnMap
  const position = hotels.findIndex(({ ID }) => ID === selected?.ID)
  const places = placedHotels(hotels)
  const chosen = places.filter(({ hotel }) => hotel.ID === selected?.ID)
  const others = places.filter(({ hotel }) => hotel.ID !== selected?.ID)
  // Rendering order: markers further south overlap those behind them, and the selected one is on top.
  const markers = [...[...others].sort((one, other) => other.place.latitude - one.place.latitude), ...chosen]
  const isEmpty = !hotels.length && isMapKnown
  const isWaiting = isSearching || (!isMapKnown && !mapFailure)

  useEffect(() => {
    if (isEmpty) showMapWarning(NOTHING_FOUND)
  }, [isEmpty])

  const fitMapToMarkers = useEffectEvent(() =>
    map.current?.fit(
      places.map(({ place }) => place),
      MARGINS,
    ),
  )
  const shownIds = hotels.map(({ ID }) => ID).join()
  useEffect(() => {
    if (!shownIds) return
    const timer = setTimeout(() => fitMapToMarkers(), 500)
    return () => clearTimeout(timer)
  }, [shownIds])

  useEffect(() => {
    if (isWaiting) return setVeiled(true)
    const timer = setTimeout(() => setVeiled(false), 500)
    return () => clearTimeout(timer)
  }, [isWaiting])

  const slide = (toValue: number, duration: number, then?: () => void) =>
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.bezier(0.56, 0.42, 0.43, 0.98),
      useNativeDriver,
    }).start(({ finished }) => finished && then?.())
  const startAnimation = () => slide(1, 280)
  const handleSelected = (hotel: HotelResult | undefined) => {
    if (!hotel) return
    setSelected(hotel)
    setVisited(before => ({ ...before, [hotel.ID]: hotel }))
    startAnimation()
  }
  const closeAnimation = () => {
    if (selected) slide(0, 300, () => setSelected(undefined))
  }
  const dismiss = useEffectEvent(closeAnimation)
  useEffect(() => {
    if (dismissCard) dismiss()
  }, [dismissCard])

  const isFavorite = (hotel: HotelResult) => {
    const { isWished, isPlanned } = savedMarksOf(stays, hotel)
    return isWished || isPlanned || Boolean(hotel.isFavorite)
  }

  return (
    <View style={StyleSheet.absoluteFill}>
      <AreaMap
        onMoved={handleMapRegionChange}
        onPress={closeAnimation}
        outline={outlineOf(boundingPolygon)}
        ref={map}
        region={hotelsOnMap.length ? undefined : regionOf({ boundingPolygon }, searchHotelRequestDto)}
      >
        {markers.map(({ hotel, place }) => {
          const { ID, DisplayName, LowestPackagePrice } = hotel
          const isMarked = isFavorite(hotel)
          const price = pricePerNight(LowestPackagePrice, numberOfNights)
          return (
            <MapMarker
              key={ID}
              {...place}
              look={[selected?.ID === ID, Boolean(visited[ID]), isMarked, LowestPackagePrice].join()}
              onPress={() => handleSelected(hotel)}
              title={`${DisplayName}, ${formatToDollar(price, true)}`}
            >
              <PriceMarker
                id={ID}
                isFavorite={isMarked}
                previouslySelected={visited}
                price={price}
                selected={selected}
              />
            </MapMarker>
          )
        })}
      </AreaMap>
      {isVeiled ? (
        <View accessible aria-busy aria-label="Loading the map" role="progressbar" style={styles.veil}>
          <ActivityIndicator color={colorPalette.cyan[900]} size="large" />
        </View>
      ) : null}
      {selected && position >= 0 ? (
        <Animated.View style={[styles.strip, { transform: [{ translateY: stripTop }] }]}>
          <Carousel
            inset={23}
            onPage={page => {
              if (page !== position) handleSelected(hotels[page])
            }}
            page={position}
            pageWidth={CARD_WIDTH}
          >
            {hotels.map((hotel, index) =>
              Math.abs(index - position) > CARDS_AHEAD ? (
                <View key={hotel.ID} style={styles.card} />
              ) : (
                <HotelMapCard
                  addToTripSheetRef={tripSheet}
                  key={hotel.ID}
                  numberOfNights={numberOfNights}
                  searchRequestDto={searchHotelRequestDto}
                  selectedHotel={hotel}
                />
              ),
            )}
          </Carousel>
        </Animated.View>
      ) : null}
      <AddToTripSheet
        closeSheet={() => tripSheet.current?.dismiss()}
        description={generateDescription(searchHotelRequestDto)}
        entityType="stays"
        ref={tripSheet}
        searchRequest={searchHotelRequestDto}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    justifyContent: 'center',
  },
  strip: { left: 0, position: 'absolute', right: 0, top: 0 },
  card: { height: MAP_CARD_HEIGHT },
})
