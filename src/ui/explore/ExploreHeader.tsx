import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack, openScreen } from '@/platform/navigation'
import type { CarSearchForm } from '@/services/records/cars'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { setCarsFilter } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setIsFromSearchOtherOptions } from '@/services/store/tripsSlice'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { type ResultSection, ResultSections } from './ResultSections'
import { SearchBar } from './SearchBar'

type ExploreHeaderProps = {
  searchRequest?: HotelSearchRequest | CarSearchForm
  /** The sections are disabled without it. */
  isSearchApplied: boolean
  isFilterApplied?: boolean
  isCarsFilterApplied?: boolean
  isSortChanged?: boolean
  selectedSection?: ResultSection | null
  onSectionSelection: (id: ResultSection) => void
  isFromCarsRental?: boolean
  /** The results were opened from a trip. */
  isTrips?: boolean
  searchBarOpacity?: Animated.AnimatedInterpolation<number> | number
  destination?: string
}

const noCarFilters = { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] }

/** Header of the stay and car results. */
export const ExploreHeader = ({
  searchRequest,
  isSearchApplied,
  isFilterApplied = false,
  isCarsFilterApplied = false,
  isSortChanged = false,
  selectedSection,
  onSectionSelection,
  isFromCarsRental = false,
  isTrips = false,
  searchBarOpacity = 1,
  destination,
}: ExploreHeaderProps) => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const tripTheme = useAppSelector(state => state.trips.tripTheme)
  const isFromSearchOtherOptions = useAppSelector(state => state.trips.isFromSearchOtherOptions)

  const changeSearch = () => {
    if (isTrips && tripTheme) return goBack()
    if (isTrips) return openScreen('ExploreStack', { screen: 'ThemesPage' })
    if (isFromSearchOtherOptions) {
      dispatch(setIsFromSearchOtherOptions(false))
      return openScreen('TripsStack', { screen: 'TripsDetails' })
    }
    dispatch(setCarsFilter(noCarFilters))
    openScreen('ExploreStack', { screen: 'ExploreSearch', params: { searchRequest } })
  }

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Animated.View style={[styles.search, { opacity: searchBarOpacity }]}>
        <SearchBar
          destination={destination}
          onPress={changeSearch}
          searchRequest={isSearchApplied ? searchRequest : undefined}
        />
      </Animated.View>
      <ResultSections
        disabled={!isSearchApplied}
        hasMap={!isFromCarsRental}
        marked={{ Filter: isFilterApplied || isCarsFilterApplied, Sort: isSortChanged }}
        onSectionSelection={onSectionSelection}
        selectedSection={selectedSection}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white, zIndex: 1 },
  search: { marginHorizontal: normalize(16), marginTop: normalize(12) },
})
