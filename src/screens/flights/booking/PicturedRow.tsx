import { Image, type ImageSource } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { normalize } from '@/ui/theme'

export const PicturedRow = ({ picture, children }: { picture: ImageSource | number; children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={picture} style={styles.picture} />
    <View style={styles.texts}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  picture: { height: normalize(32), width: normalize(32) },
  texts: { flex: 1, gap: normalize(2) },
})
