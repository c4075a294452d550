/*
 * Shows the themes as a horizontal strip of round pictures; pressing one starts a trip with it.
 * Placeholders fill the strip until the themes arrive, and a failed request without data replaces
 * it with a retry view. Scrolling raises the number of cards that get their picture, while the
 * rest show just their text.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Strip } from '@/platform/strip'
import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { nameOfTheme } from '@/services/utils/themeIconData'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { Skeleton } from '@/ui/status/Skeleton'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { knownThemes } from './knownThemes'
import { RoundedImageIconCard } from './RoundedImageIconCard'
import { useStartThemeTrip } from './useStartThemeTrip'

/**
 * Part of the card width below as well as the spacing in the strip, so a change moves both
 * together.
 */
const GAP = normalize(5)
/**
 * The distance from one card to the next: 96 for the picture, 10 for its margin and the gap of 5
 * make 111 unscaled. On a screen 390 wide, nearAt(0) is 780 / 111 rounded up, so the first 8 cards
 * load their pictures at once.
 */
const CARD_WIDTH = normalize(96) + normalize(10) + GAP

/** Number of themes up to one screen beyond the visible area. */
const nearAt = (scrolled: number) => Math.ceil((scrolled + 2 * SCREEN_WIDTH) / CARD_WIDTH)

/**
 * The count of near cards never shrinks, so scrolling back doesn't take pictures away again.
 * Scroll events that don't raise it set the same value.
 */
export const ThemesListHorizontal = ({ inset = normalize(16) }: { inset?: number }) => {
  const { data, error, isFetching, refetch } = useGetTripsThemesQuery()
  const start = useStartThemeTrip()
  // Pictures outside this range load later, which speeds up the first load of Home.
  const [near, setNear] = useState(nearAt(0))

  // An error matters only while there is nothing to show. Without data and without an error the
  // strip renders its placeholders.
  if (!data && error) {
    return <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="The themes couldn't be loaded" />
  }
  return (
    <Strip
      contentContainerStyle={[styles.content, { paddingHorizontal: inset }]}
      onScroll={({ nativeEvent: { contentOffset } }) => setNear(Math.max(near, nearAt(contentOffset.x)))}
      scrollEventThrottle={100}
      style={styles.strip}
    >
      {data ? (
        knownThemes(data).map((theme, index) => (
          <Pressable
            aria-label={nameOfTheme(theme)}
            key={theme.ThemeId}
            onPress={() => start(theme)}
            role="button"
            style={({ pressed }) => [styles.theme, pressed && styles.pressed]}
          >
            <RoundedImageIconCard theme={index < near ? theme : { text: theme.text }} />
          </Pressable>
        ))
      ) : (
        <WaitingThemes />
      )}
    </Strip>
  )
}

/**
 * Uses the same gap and picture size as the width calculation, so the placeholders stand about
 * where the cards will appear.
 */
const WaitingThemes = () => (
  <View style={styles.waiting}>
    {[1, 2, 3, 4].map(place => (
      <View key={place} style={styles.card}>
        <Skeleton style={styles.picture} />
        <Skeleton style={styles.name} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  // Reserves the cards' height, so that nothing below jumps when they load.
  strip: {
    flexGrow: 0,
    marginTop: normalize(10),
    minHeight: 2 * normalize(10) + normalize(96) + normalize(8) + normalize(44),
  },
  content: { gap: GAP },
  // The strip clips a focus ring outside the card.
  theme: { borderRadius: normalize(12), outlineOffset: -2 },
  pressed: { opacity: 0.8 },
  waiting: { flexDirection: 'row', gap: GAP },
  card: { alignItems: 'center', gap: normalize(16), marginRight: normalize(10), marginTop: normalize(10) },
  picture: { borderRadius: normalize(48), height: normalize(96), width: normalize(96) },
  name: { height: normalize(14), width: normalize(72) },
})
