import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

export type NamedFieldProps = {
  label: string
  isRequired?: boolean
  /** For a field that shows no message itself. */
  errorText?: string
  children: ReactNode
}

/** A field under its label, with a red star if it is required. */
export const NamedField = ({ label, isRequired = false, errorText, children }: NamedFieldProps) => (
  <View style={styles.field}>
    <Text body_1 style={checkoutStyles.bold}>
      {label}
      {isRequired ? <Text style={checkoutStyles.required}>{' *'}</Text> : null}
    </Text>
    {children}
    {errorText ? (
      <Text aria-live="polite" body_2 role="alert" style={checkoutStyles.required}>
        {errorText}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({ field: { gap: normalize(4) } })
