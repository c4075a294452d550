import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  title?: string
  /** Nobody gets on without what the section asks for. */
  isRequired?: boolean
  children: ReactNode
}

/** A white box on the pages that book, pay and confirm an activity. */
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
