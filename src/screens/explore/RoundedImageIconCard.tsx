import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  theme: {
    image: ImageSourcePropType
    /** A glyph for the badge; without one, `imgIcon` stands there. */
    icon?: IconName | ''
    imgIcon?: ImageSourcePropType
    iconBackColor?: ColorValue
    text?: string
  }
}

/** A theme's round picture with its badge. */
export const RoundedImageIconCard = ({ theme: { image, icon, imgIcon, iconBackColor, text } }: Props) => (
  <View style={styles.card}>
    <View style={styles.shadow}>
      <Image source={image} style={styles.picture} />
      <View style={[styles.badge, { backgroundColor: iconBackColor ?? colorPalette.white }]}>
        {icon ? (
          <Icon color={colorPalette.cyan[900]} name={icon} size={normalize(22)} />
        ) : imgIcon ? (
          <Image resizeMode="contain" source={imgIcon} style={styles.mark} />
        ) : null}
      </View>
    </View>
    {text ? (
      <View style={styles.label}>
        <Text body_2 style={styles.text}>
          {text}
        </Text>
      </View>
    ) : null}
  </View>
)

const PICTURE = normalize(96)
const BADGE = normalize(38)

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginLeft: normalize(10), marginRight: normalize(10), marginTop: normalize(10) },
  shadow: { borderRadius: PICTURE / 2, boxShadow: '0 5px 10px rgba(91, 104, 113, 0.24)' },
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
  mark: { height: normalize(22), width: normalize(22) },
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
