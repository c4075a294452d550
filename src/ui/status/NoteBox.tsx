import type { ReactNode } from 'react'
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

import { Text } from '@/ui/text/Text'
import { normalize } from '@/ui/theme/normalize'

type Props = {
  color: ColorValue
  picture: ImageSourcePropType
  /** Recolours the picture. */
  tint?: ColorValue
  role?: Role
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A text beside a picture on a coloured background. */
export const NoteBox = ({ color, picture, tint, role, style, children }: Props) => (
  <View style={[styles.box, { backgroundColor: color }, style]}>
    <Image source={picture} style={styles.picture} tintColor={tint} />
    <Text body_1 role={role} style={styles.text}>
      {children}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(12),
  },
  picture: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
})
