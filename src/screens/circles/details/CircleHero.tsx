import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Animated, StyleSheet, View } from 'react-native'

import EmptyCircle from '@assets/pictures/EmptyCircle.webp'
import type { Circle } from '@/services/records/social'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const HERO_HEIGHT = normalize(246)

type Props = { circle: Circle; isOwner: boolean; scrollY: Animated.Value }

/** The circle's cover with its name. It goes over into the header's colour while the page scrolls. */
export const CircleHero = ({ circle, isOwner, scrollY }: Props) => {
  const fade = (from: number, to: number) =>
    scrollY.interpolate({ extrapolate: 'clamp', inputRange: [0, normalize(166)], outputRange: [from, to] })
  return (
    <View style={styles.hero}>
      <Image
        accessible={false}
        accessibilityLabel=""
        contentFit="cover"
        source={circle.ImageUrl ? { uri: circle.ImageUrl } : EmptyCircle}
        style={StyleSheet.absoluteFill}
        transition={150}
      />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fade(1, 0) }]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0.75)']}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      {isOwner ? (
        <View style={styles.own}>
          <Text body_3 style={styles.ownText}>
            My Circles
          </Text>
        </View>
      ) : null}
      <Text h4 numberOfLines={2} role="heading" style={styles.name}>
        {circle.Name}
      </Text>
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.navy, { opacity: fade(0, 1) }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  hero: {
    height: HERO_HEIGHT,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    // The strip of tabs lies on the lower edge.
    paddingBottom: normalize(48 + 12),
    paddingHorizontal: normalize(18),
  },
  navy: { backgroundColor: colorPalette.navyBlue[1000] },
  own: {
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.white,
    borderRadius: 100,
    marginBottom: normalize(6),
    paddingHorizontal: 12,
    paddingVertical: 3,
  },
  ownText: { fontWeight: '600' },
  name: { color: colorPalette.white, fontWeight: '700' },
})
