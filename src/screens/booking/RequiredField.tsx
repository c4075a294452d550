import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

type Props = {
  label: string
  /** For a field that tells no mistakes itself. */
  errorText?: string
  children: ReactNode
}

/** A field that a booking can't do without, under its name. */
export const RequiredField = ({ label, errorText, children }: Props) => (
  <View style={styles.field}>
    <Text body_1 style={checkoutStyles.bold}>
      {label}
      <Text style={checkoutStyles.required}>{' *'}</Text>
    </Text>
    {children}
    {errorText ? (
      <Text aria-live="polite" body_2 style={checkoutStyles.required}>
        {errorText}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({ field: { gap: normalize(6) } })
