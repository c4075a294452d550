import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Animated, type ColorValue, type ImageRequireSource, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { LEGIBLE_GROUND } from './legibleGround'
import { COVER_HEIGHT } from './useCoverScroll'

type Props = {
  scrollY: Animated.Value
  /** An address or a bundled picture. */
  picture: string | ImageRequireSource
  /** The header's colour, which the cover fades into. */
  tint: ColorValue
  /** Above the name. */
  pills?: ReactNode
  /** The name, at the lower edge. */
  children: ReactNode
  /** At the right of the name. */
  aside?: ReactNode
  /** Distance of the name from the cover's lower edge, which the tab strip covers. */
  bottom?: number
}

/** Interpolates an opacity while the page scrolls from `start` to `end`. */
export const fadeOver = (scrollY: Animated.Value, [start, end]: [number, number], outputRange: [number, number]) =>
  scrollY.interpolate({ extrapolate: 'clamp', inputRange: [normalize(start), normalize(end)], outputRange })

/** Height of the gradient above the name. */
const FADE = normalize(44)

/** The picture at the top of a page with a `DetailsHeader`, darkened behind its texts only. */
export const PageCover = ({ scrollY, picture, tint, pills, children, aside, bottom = normalize(60) }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={styles.cover}>
      <Image contentFit="cover" source={picture} style={StyleSheet.absoluteFill} transition={150} />
      <LinearGradient colors={['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)']} style={[styles.statusBar, { height: top }]} />
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: tint, opacity: fadeOver(scrollY, [0, 166], [0, 1]) }]}
      />
      {/* Invisible before they would overlap the name in the header. */}
      <Animated.View style={{ opacity: fadeOver(scrollY, [25, 70], [1, 0]) }}>
        <View style={[styles.foot, { paddingBottom: bottom }]}>
          <LinearGradient
            colors={['rgba(0, 0, 0, 0)', LEGIBLE_GROUND, 'rgba(0, 0, 0, 0.64)']}
            locations={[0, 0.27, 1]}
            style={styles.ground}
          />
          <View style={styles.name}>{children}</View>
          {aside}
        </View>
        <View style={styles.pills}>{pills}</View>
      </Animated.View>
    </View>
  )
}

/** Styles of the pills and the name. */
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
    paddingHorizontal: normalize(16),
  },
  name: { flex: 1 },
  ground: { bottom: 0, left: 0, position: 'absolute', right: 0, top: -FADE },
  // Rendered last, so that they are above the name's gradient.
  pills: {
    bottom: '100%',
    flexDirection: 'row',
    gap: normalize(6),
    left: normalize(16),
    paddingBottom: normalize(6),
    position: 'absolute',
  },
  statusBar: { left: 0, position: 'absolute', right: 0, top: 0 },
})
