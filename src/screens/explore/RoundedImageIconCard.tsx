/*
 * Draws a theme as a round picture with a small badge on its upper right edge and an optional
 * label below. It has no state: the caller supplies the picture once it is wanted, and until then
 * an empty circle of the same size keeps the layout steady.
 */
import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

import type { ThemeIconItem } from '@/services/utils/themeIconData'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ThemeMark } from './ThemeMark'

type Props = {
  theme: {
    /** Absent until the card is near the visible area. */
    image?: ImageSourcePropType
    /**
     * White is used when this is absent.
     */
    iconBackColor?: ColorValue
    /**
     * Without text the label is left out entirely, including its height. Spaces before the first
     * line break are removed, so "Food  \nTours" has no trailing gap that could shift the centred
     * first line.
     */
    text?: string
  } & Partial<Pick<ThemeIconItem, 'icon' | 'imgIcon'>>
}

export const RoundedImageIconCard = ({ theme: { image, icon, imgIcon, iconBackColor, text } }: Props) => (
  <View style={styles.card}>
    <View style={styles.shadow}>
      {image ? <Image source={image} style={styles.picture} /> : <View style={styles.picture} />}
      <View style={[styles.badge, { backgroundColor: iconBackColor ?? colorPalette.white }]}>
        <ThemeMark icon={icon} imgIcon={imgIcon} />
      </View>
    </View>
    {text ? (
      <View style={styles.label}>
        <Text body_2 style={styles.text}>
          {text.replace(/ +\n/, '\n')}
        </Text>
      </View>
    ) : null}
  </View>
)

/**
 * Both circles use half of their size as the radius, so 96 gives 48 before scaling. The label
 * takes its width from the picture too, capped at 120.
 */
const PICTURE = normalize(96)
const BADGE = normalize(38)

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginRight: normalize(10), marginVertical: normalize(10) },
  shadow: {
    // Placeholder while the picture loads.
    backgroundColor: colorPalette.black[300],
    borderRadius: PICTURE / 2,
    boxShadow: '0 5px 10px rgba(91, 104, 113, 0.24)',
  },
  picture: { borderRadius: PICTURE / 2, height: PICTURE, width: PICTURE },
  badge: {
    alignItems: 'center',
    borderRadius: BADGE / 2,
    height: BADGE,
    justifyContent: 'center',
    position: 'absolute',
    right: -normalize(4),
    top: -normalize(4),
    width: BADGE,
  },
  label: {
    alignItems: 'center',
    height: normalize(44),
    justifyContent: 'center',
    marginTop: normalize(8),
    maxWidth: 120,
    width: PICTURE,
  },
  text: { fontWeight: '700', textAlign: 'center' },
})
