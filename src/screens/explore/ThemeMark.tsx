import { Image } from 'react-native'

import type { ThemeIconItem } from '@/services/utils/themeIconData'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = Partial<Pick<ThemeIconItem, 'icon' | 'imgIcon'>> & { size?: number }

/** A theme's glyph, or its picture if it has no glyph. */
export const ThemeMark = ({ icon, imgIcon, size = normalize(22) }: Props) =>
  icon ? (
    <Icon color={colorPalette.cyan[900]} name={icon} size={size} />
  ) : imgIcon ? (
    <Image resizeMode="contain" source={imgIcon} style={{ height: size, width: size }} />
  ) : null
