import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import TickGreen from '@assets/marks/TickGreen.png'
import { checkoutStyles } from '@/screens/booking'
import { Input, Text } from '@/ui'
import type { InputProps } from '@/ui/fields/Input'
import { normalize } from '@/ui/theme'

type BlockProps = { label: string; isRequired?: boolean; children: ReactNode }

/** A field under its name. */
export const FormBlock = ({ label, isRequired = true, children }: BlockProps) => (
  <View style={styles.block}>
    <Text body_1 style={checkoutStyles.bold}>
      {label}
      {isRequired ? <Text style={checkoutStyles.required}>{' *'}</Text> : null}
    </Text>
    {children}
  </View>
)

type TextBlockProps = Omit<BlockProps, 'children'> &
  InputProps & {
    /** Marks what is filled in; a range has a rule of its own. */
    isDone?: boolean
  }

export const TextBlock = ({ label, isRequired, isDone, ...field }: TextBlockProps) => (
  <FormBlock isRequired={isRequired} label={label}>
    <Input
      placeholder={label}
      {...field}
      iconRight={(isDone ?? field.value) ? <Image accessibilityLabel="" source={TickGreen} style={styles.tick} /> : undefined}
    />
  </FormBlock>
)

const styles = StyleSheet.create({
  block: { gap: 4 },
  tick: { height: normalize(24), marginRight: normalize(12), width: normalize(24) },
})
