import { Image } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { themeImageMapping } from '@/services/utils/themeImageMapping'
import { Text } from '@/ui'
import { RNSwitch } from '@/ui/choices/RNSwitch'
import { colorPalette, normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

type Props = {
  themeId: number
  themeName: string
  isActive: boolean
  onToggle: (isActive: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** Distance from the bottom safe-area inset. */
export const THEME_MARGIN = 16

/** Turns the trip's theme on and off for the results. */
export const ThemeSwitcher = ({ themeId, themeName, isActive, onToggle, style }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const onLayout = useToastOffset(bottom + THEME_MARGIN)
  return (
    <View onLayout={onLayout} style={[styles.pill, style]}>
      <Image source={themeImageMapping[themeId]} style={styles.picture} />
      <Text h6 numberOfLines={1} style={styles.name}>
        {themeName}
      </Text>
      <RNSwitch aria-label={`Theme ${themeName}`} checked={isActive} onChange={onToggle} />
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 20,
    borderWidth: 1,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)',
    flexDirection: 'row',
    gap: normalize(10),
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(6),
  },
  picture: { borderRadius: 100, height: normalize(36), width: normalize(36) },
  name: { color: colorPalette.black[500], flexGrow: 1, flexShrink: 1, fontWeight: '700' },
})
