import type { ReactNode } from 'react'
import { type ColorValue, Image, type ImageSourcePropType, type Role, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = { color: ColorValue; picture: ImageSourcePropType; role?: Role; children: ReactNode }

/** A few words that go with a question, on a ground of their own. */
export const NoteBox = ({ color, picture, role, children }: Props) => (
  <View role={role} style={[styles.box, { backgroundColor: color }]}>
    <Image source={picture} style={styles.picture} />
    <Text body_1 style={styles.text}>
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
    padding: normalize(14),
  },
  picture: { height: normalize(28), width: normalize(28) },
  text: { flex: 1 },
})
