import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { FlashListRef } from '@/platform/longList'
import { openScreen, replaceInStack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { EmptySearchResult, SortBySheet } from '@/screens/explore'
import { AddToTripSheet } from '@/screens/trip-plan'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelResult, HotelSearchRequest } from '@/services/records/hotels'
import type { PickedPlace } from '@/services/records/places'
import type { SavedParams } from '@/services/records/routes'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setPriceRange, setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { setEntity, setTags } from '@/services/store/tripsSlice'
import { getNumberOfNights } from '@/services/utils/dates'
import { formatNumber } from '@/services/utils/prices'
import { ExploreHeader, Text } from '@/ui'
import { ResultSection } from '@/ui/explore/ResultSections'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { StaysList } from './StaysList'
import { StaysSkeleton } from './StaysSkeleton'
import { generateDescription, isFilterApplied } from './stayResults'
import { ThemeInfoModal } from './ThemeInfoModal'
import { ThemeStaysCarousel } from './ThemeStaysCarousel'
import { THEME_MARGIN, ThemeSwitcher } from './ThemeSwitcher'
import { useStayResults } from './useStayResults'
import { useStayTheme } from './useStayTheme'
import { useThemeInfo } from './useThemeInfo'

type Params = SavedParams & {
  searchRequest?: HotelSearchRequest
  stays?: boolean
  /** Set by the search that explores by theme. */
  isTrips?: boolean
  themeId?: number | null
  place?: PickedPlace
  /** The lowest package price, set by the hotel's page. */
  minPrice?: number
  hotelId?: number
}

const THEME_HOTELS = 12
const NO_HOTELS: HotelResult[] = []

export const ExploreHomeScreen: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { searchRequest, isTrips = false, themeId: givenTheme, place, minPrice, hotelId } = params
  const themeId = Number(givenTheme) || undefined
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const tripTheme = useAppSelector(({ trips }) => trips.tripTheme)
  const { hotelsResult, isLoadingCities, setHotelsResult } = useExploreContext()
  const { request, search, filter, paging, loadMore, sort, isSorting } = useStayResults(searchRequest)
  const theme = useStayTheme(themeId)
  const themeInfo = useThemeInfo(Boolean(theme))
  const [section, setSection] = useState(ResultSection.None)
  const [isThemeOn, setThemeOn] = useState(true)
  const list = useRef<FlashListRef<HotelResult>>(null)
  const sortSheet = useRef<SheetRef>(null)
  const tripSheet = useRef<SheetRef>(null)

  const { Hotels = NO_HOTELS, records = 0, Filters, searchSessionId = '' } = hotelsResult
  const nights = getNumberOfNights(request.CheckInDate, request.CheckOutDate) || 1
  const rooms = request.Rooms?.length || 1
  const themed = theme ? Hotels.slice(0, THEME_HOTELS) : NO_HOTELS

  useEffect(
    () => () => {
      dispatch(setTags([]))
      // Resets the price slider for results below this screen.
      dispatch(setPriceRange({ values: [0, 0] }))
    },
    [dispatch],
  )

  const applyLowestPrice = useEffectEvent((price: number, id: number) => {
    const isOutdated = (hotel: HotelResult) => hotel.HotelId === id && hotel.LowestPackagePrice !== price
    if (!Hotels.some(isOutdated)) return
    setHotelsResult({
      ...hotelsResult,
      Hotels: Hotels.map(hotel => (isOutdated(hotel) ? { ...hotel, LowestPackagePrice: price } : hotel)),
    })
  })
  useEffect(() => {
    if (isFocused && minPrice && hotelId) applyLowestPrice(minPrice, hotelId)
  }, [hotelId, isFocused, minPrice])

  const openHotel = (hotel: HotelResult) => {
    dispatch(setSearchRequestDtoAction(Object.keys(search).length ? request : (hotel.searchRequest ?? {})))
    openScreen('ExploreStack', {
      screen: 'HotelDetails',
      params: { item: hotel, numberOfNights: nights, numberOfRooms: rooms, showFromExplore: true },
    })
  }

  const saveHotel = (hotel: HotelResult) => {
    dispatch(setEntity({ ...hotel, searchRequest: request }))
    tripSheet.current?.present()
  }

  const goToTop = () => list.current?.scrollToOffset({ animated: false, offset: 0 })

  const openSection = (id: ResultSection) => {
    if (id === ResultSection.Sort) {
      setSection(id)
      return sortSheet.current?.present()
    }
    if (id === ResultSection.Filter) {
      goToTop()
      return openScreen('ExploreStack', {
        screen: 'FiltersModal',
        params: { searchRequest: { ...request, filter }, searchSessionId },
      })
    }
    openScreen('ExploreStack', {
      screen: 'StaysMap',
      params: { numberOfNights: nights, searchRequest: { ...request, filter }, themeId: themeId ?? null },
    })
  }

  const handleThemeToggle = (isOn: boolean) => {
    setThemeOn(isOn)
    const { themeId: _, ...withoutTheme } = request
    const activeThemeId = isOn && theme ? Number(theme.ThemeId) : undefined
    const next = activeThemeId ? { ...withoutTheme, themeId: activeThemeId } : withoutTheme
    dispatch(setSearchRequestDtoAction(next))
    replaceInStack('ExploreStack', 'SearchModal', { searchRequest: next, themeId: activeThemeId, place })
  }

  return (
    <View style={styles.screen}>
      <ExploreHeader
        destination={place?.formatted_address}
        isFilterApplied={isFilterApplied(filter ?? {}, Filters?.priceRangeFilter)}
        isSearchApplied
        isSortChanged={Boolean(request.sortBy)}
        isTrips={isTrips}
        onSectionSelection={openSection}
        searchRequest={request}
        selectedSection={section}
      />
      {records ? (
        <View style={styles.results}>
          <StaysList
            header={
              <>
                {themeId ? null : (
                  <Text
                    aria-level={1}
                    h6
                    role="heading"
                    style={styles.count}
                  >{`${formatNumber(records)} stays found`}</Text>
                )}
                {themed.length ? (
                  <View style={styles.wide}>
                    <ThemeStaysCarousel
                      currentTheme={theme}
                      hotels={themed}
                      hotelsResult={hotelsResult}
                      numberOfNights={nights}
                      numberOfRooms={rooms}
                      onHotelPress={openHotel}
                      onPlusPress={saveHotel}
                      themeName={tripTheme}
                    />
                  </View>
                ) : isTrips && tripTheme ? (
                  <Text h5 style={styles.count}>
                    {tripTheme}
                  </Text>
                ) : null}
              </>
            }
            hotels={theme ? Hotels.slice(THEME_HOTELS) : Hotels}
            nights={nights}
            onMore={loadMore}
            onOpen={openHotel}
            onSave={saveHotel}
            paging={paging}
            ref={list}
          />
          {isSorting || isLoadingCities ? (
            <View style={StyleSheet.absoluteFill}>
              <StaysSkeleton />
            </View>
          ) : null}
        </View>
      ) : (
        <EmptySearchResult
          buttonText="Modify your search"
          handleButtonPress={() => openScreen('ExploreStack', { screen: 'ExploreSearch' })}
          isTitle
          // Room for the theme switch.
          style={themeId ? { paddingBottom: bottom + normalize(90) } : undefined}
        />
      )}
      {themeId ? (
        <ThemeSwitcher
          isActive={isThemeOn}
          onToggle={handleThemeToggle}
          style={[styles.theme, { bottom: bottom + THEME_MARGIN }]}
          themeId={themeId}
          themeName={theme?.displayName || tripTheme || 'Theme'}
        />
      ) : null}
      <ThemeInfoModal
        bottomInset={bottom}
        onDismiss={themeInfo.handleThemeInfoDismiss}
        visible={Boolean(theme) && themeInfo.isVisible}
      />
      <SortBySheet
        closeSheet={() => sortSheet.current?.close()}
        onChange={index => {
          if (index < 0) setSection(ResultSection.None)
        }}
        onSortChange={async (field, direction) => {
          if (await sort(field, direction)) goToTop()
        }}
        order={request.sortOrder ?? ''}
        ref={sortSheet}
        snapPoints={['69%']}
        sortBy={request.sortBy ?? ''}
      />
      <AddToTripSheet
        closeSheet={() => tripSheet.current?.close()}
        description={generateDescription(request)}
        entityType="stays"
        ref={tripSheet}
        searchRequest={request}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  wide: { marginHorizontal: -normalize(16) },
  count: { fontWeight: '700', marginBottom: normalize(14), textAlign: 'center' },
  results: { flex: 1 },
  theme: { left: normalize(70), maxWidth: 291, position: 'absolute', right: normalize(16) },
})
