import { Image, StyleSheet } from 'react-native'

import type { ThemeIconItem } from '@/services/utils/themeIconData'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

const SIZE = normalize(22)

/** A theme's small sign: a glyph, or a picture where it has none. */
export const ThemeMark = ({ icon, imgIcon }: Partial<Pick<ThemeIconItem, 'icon' | 'imgIcon'>>) =>
  icon ? (
    <Icon color={colorPalette.cyan[900]} name={icon} size={SIZE} />
  ) : imgIcon ? (
    <Image resizeMode="contain" source={imgIcon} style={styles.picture} />
  ) : null

const styles = StyleSheet.create({ picture: { height: SIZE, width: SIZE } })
