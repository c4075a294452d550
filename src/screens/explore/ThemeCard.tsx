/*
 * Draws a theme as a large picture with its name and a round badge on a dark gradient, and starts
 * a trip with that theme when pressed. The gradient lies over the lower part of the picture, so
 * the white name stays readable on bright images.
 */
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'

import { nameOfTheme } from '@/services/utils/themeIconData'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import type { KnownTheme } from './knownThemes'
import { ThemeMark } from './ThemeMark'
import { useStartThemeTrip } from './useStartThemeTrip'

/**
 * The name may contain a line break. Spaces before the first one are removed, so "Beach
 * \nHoliday" becomes "Beach\nHoliday". The badge size depends on the mark: a glyph gets 27.5, a
 * picture 23.14, both before scaling.
 */
export const ThemeCard = ({ theme }: { theme: KnownTheme }) => {
  const start = useStartThemeTrip()
  return (
    <Pressable
      aria-label={nameOfTheme(theme)}
      onPress={() => start(theme)}
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image contentFit="cover" source={theme.image} style={styles.picture} />
      <LinearGradient colors={SHADE} locations={[0, 0.35, 1]} style={styles.shade}>
        <Text h2 style={styles.name}>
          {theme.text.replace(/ +\n/, '\n')}
        </Text>
        <View style={styles.badge}>
          <ThemeMark icon={theme.icon} imgIcon={theme.imgIcon} size={normalize(theme.icon ? 27.5 : 23.14)} />
        </View>
      </LinearGradient>
    </Pressable>
  )
}

// Dark enough for white text on the first of two lines.
const SHADE = ['rgba(0, 40, 44, 0)', 'rgba(0, 40, 44, 0.5)', 'rgba(0, 40, 44, 0.9)'] as const
/**
 * The card and its shade both derive from this height. Unscaled, the shade covers the lower 156 of
 * 240, and its middle color sits 35 % down from the shade's top edge.
 */
const HEIGHT = normalize(240)
/**
 * Width and height are equal and the radius is half of them, which makes the badge a circle.
 */
const BADGE = normalize(47.5)

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.black[300],
    borderRadius: 15,
    boxShadow: '0 4px 8px rgba(91, 104, 113, 0.24)',
    height: HEIGHT,
    marginVertical: normalize(20),
  },
  pressed: { opacity: 0.85 },
  picture: { borderRadius: 15, height: '100%', width: '100%' },
  shade: {
    alignItems: 'flex-end',
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    bottom: 0,
    flexDirection: 'row',
    gap: normalize(15),
    height: HEIGHT * 0.65,
    left: 0,
    // iOS needs it to round single corners of a gradient.
    overflow: 'hidden',
    padding: normalize(15),
    position: 'absolute',
    right: 0,
  },
  name: {
    color: colorPalette.white,
    flex: 1,
    fontWeight: '700',
    textShadowColor: 'rgba(0, 40, 44, 0.8)',
    textShadowRadius: 10,
  },
  badge: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: BADGE / 2,
    height: BADGE,
    justifyContent: 'center',
    width: BADGE,
  },
})
