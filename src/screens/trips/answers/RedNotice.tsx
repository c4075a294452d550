import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import alertRed from '@assets/marks/alertRed.png'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

/** Says what can't be done in the app. */
export const RedNotice = ({ children }: { children: ReactNode }) => (
  <View role="alert" style={styles.box}>
    <Image source={alertRed} style={styles.mark} />
    <Text body_1 style={styles.text}>
      {children}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    backgroundColor: '#fdecea',
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
})
