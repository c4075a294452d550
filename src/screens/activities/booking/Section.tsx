import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  title?: string
  isRequired?: boolean
  children: ReactNode
}

export const Section = ({ title, isRequired = false, children }: Props) => (
  <View style={activityPaymentStyles.section}>
    {title ? (
      <Text h5 role="heading" style={checkoutStyles.heading}>
        {title}
        {isRequired ? <Text style={checkoutStyles.required}>{' *'}</Text> : null}
      </Text>
    ) : null}
    {children}
  </View>
)

const activityPaymentStyles = StyleSheet.create({ section: { ...checkoutStyles.section, gap: normalize(14) } })
