import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Animated, type ColorValue, type ImageRequireSource, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { COVER_HEIGHT } from './useCoverScroll'

type Props = {
  scrollY: Animated.Value
  /** An address, or a picture of the app's own. */
  picture: string | ImageRequireSource
  /** The header's colour, into which the cover goes over. */
  tint: ColorValue
  /** Stand at the lower edge: what the page is about. */
  children: ReactNode
  /** Stands beside them at the right. */
  aside?: ReactNode
}

/** Goes from one opacity to another while the page scrolls from `start` to `end`. */
export const fadeOver = (scrollY: Animated.Value, [start, end]: [number, number], outputRange: [number, number]) =>
  scrollY.interpolate({ extrapolate: 'clamp', inputRange: [normalize(start), normalize(end)], outputRange })

/** So dark, white letters have 4.5:1 on a white photo too. They stand in the header's bar and from the middle down. */
const LEGIBLE = 'rgba(0, 0, 0, 0.56)'
const NAME_START = 0.5

/** The picture on top of a page, below `DetailsHeader`. */
export const PageCover = ({ scrollY, picture, tint, children, aside }: Props) => {
  const barEnd = Math.min((useSafeAreaInsets().top + normalize(44)) / COVER_HEIGHT, NAME_START - 0.02)
  return (
    <View style={styles.cover}>
      <Image contentFit="cover" source={picture} style={StyleSheet.absoluteFill} transition={150} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fadeOver(scrollY, [0, 166], [1, 0]) }]}>
        <LinearGradient
          colors={[LEGIBLE, LEGIBLE, 'rgba(0, 0, 0, 0.35)', LEGIBLE, 'rgba(0, 0, 0, 0.72)']}
          locations={[0, barEnd, (barEnd + NAME_START) / 2, NAME_START, 0.8]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: tint, opacity: fadeOver(scrollY, [0, 166], [0, 1]) }]}
      />
      <View style={styles.foot}>
        {/* They are gone before they reach the header, which then shows the name itself. */}
        <Animated.View style={[styles.texts, { opacity: fadeOver(scrollY, [25, 70], [1, 0]) }]}>
          {children}
        </Animated.View>
        {aside}
      </View>
    </View>
  )
}

/** What is said in small above the name. */
export const coverStyles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.white,
    borderRadius: 100,
    paddingHorizontal: 12,
    paddingVertical: 3,
  },
  pillText: { fontWeight: '600' },
  name: { color: colorPalette.white, fontWeight: '700' },
})

const styles = StyleSheet.create({
  cover: { height: COVER_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden' },
  foot: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    gap: normalize(12),
    // The strip of tabs lies on the lower edge.
    paddingBottom: normalize(48 + 12),
    paddingHorizontal: normalize(16),
  },
  texts: { flex: 1, gap: normalize(6) },
})
