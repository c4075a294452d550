import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

/** A field that a booking can't do without, under its name. */
export const RequiredField = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text body_1 style={checkoutStyles.bold}>
      {label}
      <Text style={checkoutStyles.required}>{' *'}</Text>
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({ field: { gap: normalize(6) } })
