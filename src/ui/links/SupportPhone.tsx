import { Pressable, StyleSheet } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { settings } from '@/platform/settings'
import { Text, type TextProps } from '@/ui/text/Text'

const { supportPhone } = settings
const NO_BREAK = '\u00a0'

type Props = Omit<TextProps, 'children' | 'onPress' | 'role'> & {
  /** Part of a longer text, where only a text can be nested. */
  isInline?: boolean
}

const call = () => openAddress(`tel:${supportPhone.replaceAll(' ', '')}`)

export const SupportPhone = ({ isInline = false, ...props }: Props) => {
  const number = supportPhone.replaceAll(' ', NO_BREAK)
  return isInline ? (
    <Text {...props} onPress={call} role="link">
      {number}
    </Text>
  ) : (
    <Pressable onPress={call} role="link" style={({ pressed }) => pressed && styles.pressed}>
      <Text {...props}>{number}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } })
