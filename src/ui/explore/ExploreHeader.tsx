import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { closeScreens, openScreen } from '@/platform/navigation'
import { setCarsFilter } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setIsFromSearchOtherOptions } from '@/services/store/tripsSlice'
import { isAndroid } from '@/services/utils/device'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { RenderIcon } from './RenderIcon'
import { SearchBar } from './SearchBar'
import type { HeaderSearch } from './searchTexts'

export type ExploreHeaderProps = {
  searchRequest?: HeaderSearch
  /** Until a search has run, the sections are disabled. */
  isSearchApplied: boolean
  isFilterApplied?: boolean
  isCarsFilterApplied?: boolean
  isSortChanged?: boolean
  /** 1 Filter, 2 Sort, 3 Map. */
  selectedSection?: number | null
  onSectionSelection: (id: number) => void
  isFromCarsRental?: boolean
  /** The results were opened from a trip. */
  isTrips?: boolean
  searchBarOpacity?: Animated.AnimatedInterpolation<number> | number
  destination?: string
}

const sections = [
  { id: 1, name: 'Filter' },
  { id: 2, name: 'Sort' },
  { id: 3, name: 'Map' },
] as const

const noCarFilters = { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] }

// These stacks' routes are declared above this floor.
const open = openScreen as (route: 'ExploreStack' | 'TripsStack', params: { screen: string; params?: object }) => void

/** Stands above the found stays and cars. */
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
  const marked = { Filter: isFilterApplied || isCarsFilterApplied, Sort: isSortChanged, Map: false }

  const changeSearch = () => {
    if (isTrips && tripTheme) return closeScreens(2)
    if (isTrips) return open('ExploreStack', { screen: 'ThemesPage' })
    if (isFromSearchOtherOptions) {
      dispatch(setIsFromSearchOtherOptions(false))
      return open('TripsStack', { screen: 'TripsDetails' })
    }
    dispatch(setCarsFilter(noCarFilters))
    open('ExploreStack', { screen: 'ExploreSearch', params: { searchRequest } })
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
      <View style={styles.sections}>
        {sections
          .filter(({ name }) => !isFromCarsRental || name !== 'Map')
          .map(({ id, name }) => {
            const isSelected = id === selectedSection
            return (
              <Pressable
                key={id}
                disabled={!isSearchApplied}
                onPress={() => onSectionSelection(id)}
                role="button"
                style={({ pressed }) => [
                  styles.section,
                  isFromCarsRental ? styles.carSection : styles.staySection,
                  pressed && styles.pressed,
                ]}
              >
                <View>
                  <RenderIcon iconName={name} isActive={isSelected} />
                  {marked[name] ? <View aria-label="Changed" role="img" style={styles.dot} /> : null}
                </View>
                <Text body_2 style={[styles.name, isSelected && styles.selectedName]}>{` ${name} `}</Text>
              </Pressable>
            )
          })}
      </View>
    </View>
  )
}

const DOT = isAndroid ? 9 : 8

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white, zIndex: 1 },
  search: { marginHorizontal: normalize(16), marginTop: normalize(12) },
  sections: {
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    height: normalize(44),
    justifyContent: 'center',
  },
  section: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  staySection: { width: normalize(112) },
  carSection: { paddingHorizontal: normalize(16) },
  pressed: { opacity: 0.6 },
  name: { color: colorPalette.black[500], fontWeight: '700', marginLeft: normalize(4) },
  selectedName: { color: colorPalette.orange[900] },
  dot: {
    backgroundColor: colorPalette.error[900],
    borderRadius: 100,
    height: DOT,
    position: 'absolute',
    right: -DOT / 2,
    top: -DOT / 3,
    width: DOT,
  },
})
