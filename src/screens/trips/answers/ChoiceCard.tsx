import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  label: string
  isChosen: boolean
  onPress: () => void
  /** Renders a checkbox instead of a radio button. */
  isOneOfMany?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Selectable box. */
export const ChoiceCard = ({ label, isChosen, onPress, isOneOfMany, disabled = false, style, children }: Props) => (
  <Pressable
    aria-checked={isChosen}
    aria-disabled={disabled}
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    role={isOneOfMany ? 'checkbox' : 'radio'}
    style={({ pressed }) => [styles.card, pressed && styles.pressed, isChosen && styles.chosen, style]}
  >
    {children}
  </Pressable>
)

export const ChosenMark = () => <Icon color={colorPalette.cyan[900]} name="RadioChecked" size={normalize(24)} />

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: normalize(15),
    borderWidth: 1.5,
  },
  pressed: { backgroundColor: colorPalette.black[200] },
  chosen: { backgroundColor: colorPalette.cyan[300], borderColor: colorPalette.cyan[900] },
})
