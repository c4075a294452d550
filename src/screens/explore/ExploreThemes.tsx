/*
 * Loads the trip themes and lays them out as one scrolling page below a fixed header. The first
 * theme is split off because it is drawn inside the list's header block, between the horizontal
 * strip and the search tiles, while the remaining themes become the list's rows. Opening a search
 * from the tiles first clears the trip id in the store.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { FlashList } from '@/platform/longList'
import type { ScreenOf } from '@/platform/screenOf'
import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { isAndroid } from '@/services/utils/device'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { knownThemes } from './knownThemes'
import { SearchTiles } from './SearchTiles'
import { ThemeCard } from './ThemeCard'
import { ThemesListHorizontal } from './ThemesListHorizontal'

/** The Themes tab: every trip theme, with the search tiles after the first one. */
export const ExploreThemes: ScreenOf = () => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const { data, error, isLoading } = useGetTripsThemesQuery()
  // `knownThemes` also runs before data arrives, so it has to accept undefined. An empty result
  // leaves `first` undefined and `others` empty: the strip and the tiles still show, without a
  // card. A single theme fills the header block and leaves the list without rows.
  const [first, ...others] = knownThemes(data)

  // A retry shows its progress in place of the error, not on the whole screen.
  if (isLoading && !error) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <Text role="status">Loading...</Text>
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      <LightStatusBar />
      <View style={[styles.header, { paddingTop: Math.max(top + normalize(8), TOP) }]}>
        <Text h3 aria-level={1} role="heading" style={styles.title}>
          {'Build your Trips with \n'}
          <Text h3 style={[styles.title, styles.bold]}>
            Wenlow Themes
          </Text>
        </Text>
      </View>
      <FlashList
        contentContainerStyle={styles.list}
        data={others}
        keyExtractor={({ ThemeId }) => ThemeId}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <View style={styles.blocks}>
            <View style={styles.strip}>
              <ThemesListHorizontal inset={normalize(32)} />
            </View>
            {first ? <ThemeCard theme={first} /> : null}
            {/* A search from this tab belongs to no trip. */}
            <SearchTiles onOpen={() => dispatch(setTripExploreId(''))} style={styles.search} />
          </View>
        }
        renderItem={({ item }) => <ThemeCard theme={item} />}
        showsVerticalScrollIndicator={false}
      />
    </View>
  )
}

/**
 * Declared outside the screen so that its identity is stable; a component created during render
 * would remount the separators each time.
 */
const Gap = () => <View style={styles.gap} />

/**
 * Lower bound for the header's top padding, for devices with a small inset. If `normalize` left
 * numbers unchanged, an Android inset of 20 would give 28, so 44 would win; an inset of 50 would
 * give 58.
 */
const TOP = normalize(isAndroid ? 44 : 64)
/**
 * Shared by the row separators, the header block's inner gap and the margin below it, so cards in
 * the block and cards in the rows are spaced alike.
 */
const GAP = normalize(5)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  loading: { alignItems: 'center', justifyContent: 'center' },
  header: { backgroundColor: colorPalette.cyan[900], paddingBottom: normalize(16), paddingHorizontal: normalize(15) },
  title: { color: colorPalette.white },
  bold: { fontWeight: '700' },
  list: { paddingBottom: normalize(20), paddingHorizontal: normalize(16), paddingTop: normalize(10) },
  // Cancels the list's padding, so that the strip scrolls to both edges of the screen.
  strip: { marginHorizontal: -normalize(16) },
  search: { marginVertical: normalize(20), paddingBottom: normalize(20), paddingHorizontal: 0 },
  blocks: { gap: GAP, marginBottom: GAP },
  gap: { height: GAP },
})
