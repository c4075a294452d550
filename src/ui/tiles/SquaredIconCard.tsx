import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type SquaredIconCardProps = {
  text: string
  icon?: IconName
  /** Used without `icon`. */
  img?: ImageSourcePropType
  onPress: () => void
}

export const SquaredIconCard = ({ text, icon, img, onPress }: SquaredIconCardProps) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.tile, pressed && styles.pressed]}>
    <View style={styles.mark}>
      {icon ? <Icon color={colorPalette.white} name={icon} size={normalize(28)} /> : null}
      {!icon && img ? <Image source={img} style={styles.picture} /> : null}
    </View>
    <Text body_2 numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    backgroundColor: 'rgba(61, 176, 186, 1)',
    borderRadius: 15,
    boxShadow: '0 4px 10px rgba(46, 46, 48, 0.18)',
    flexShrink: 1,
    gap: normalize(6),
    height: normalize(78),
    justifyContent: 'center',
    width: normalize(78),
  },
  pressed: { opacity: 0.8 },
  // As high as a picture, so that the labels of neighbouring tiles align.
  mark: { height: normalize(30), justifyContent: 'center' },
  picture: { height: normalize(30), width: normalize(30) },
  text: { color: colorPalette.white, fontWeight: '500' },
})
