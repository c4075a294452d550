import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { normalize } from '@/ui/theme/normalize'

type ToastProps = { left?: ReactNode; center?: ReactNode; right?: ReactNode; style?: StyleProp<ViewStyle> }

/** Row layout of a toast. */
export const Toast = ({ left, center, right, style }: ToastProps) => (
  <View style={[styles.toast, style]}>
    {left}
    <View style={styles.center}>{center}</View>
    <View style={styles.right}>{right}</View>
  </View>
)

const styles = StyleSheet.create({
  toast: {
    alignItems: 'center',
    borderColor: 'rgba(2, 29, 73, 0.12)',
    borderRadius: 15,
    borderWidth: 1,
    flexDirection: 'row',
    padding: normalize(16),
  },
  center: { marginLeft: normalize(12), width: '70%' },
  right: { marginLeft: 'auto' },
})
