import { Image } from 'expo-image'
import { Pressable, StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type MenuRowProps = {
  label: string
  picture?: number
  /** Replaces the picture. */
  glyph?: IconName
  /** Opens no screen, so it has no arrow. */
  isAction?: boolean
  onPress: () => void
}

export const MenuRow = ({ label, picture, glyph, isAction = false, onPress }: MenuRowProps) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {glyph ? (
      <Icon color={colorPalette.black[500]} name={glyph} size={normalize(24)} />
    ) : (
      <Image source={picture} style={styles.picture} />
    )}
    <Text h6 numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    {isAction ? null : <Icon name="ArrowRight" size={normalize(16)} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(14),
    minHeight: normalize(48),
    paddingHorizontal: normalize(16),
  },
  pressed: { backgroundColor: colorPalette.black[200] },
  picture: { height: normalize(24), width: normalize(24) },
  label: { flex: 1, fontWeight: '700' },
})
