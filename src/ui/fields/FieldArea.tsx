import type { ReactNode } from 'react'
import { type GestureResponderEvent, Pressable } from 'react-native'

export type FieldAreaProps = {
  /** The text box lets touches through, so the whole field is one button. */
  isOpener: boolean
  label: string
  value: string
  onTouch: (event: GestureResponderEvent) => void
  /** Only a keyboard's focus comes to an opener. */
  onFocus: () => void
  onPress?: () => void
  children: ReactNode
}

/** What lies around a text box and takes the touches that the text box leaves. */
export const FieldArea = ({ isOpener, label, value, onTouch, onPress, children }: FieldAreaProps) => (
  <Pressable
    accessible={isOpener}
    aria-label={isOpener ? label : undefined}
    aria-valuetext={isOpener ? value : undefined}
    onPress={onPress}
    onPressIn={onTouch}
    onPressOut={onTouch}
    role={isOpener ? 'button' : undefined}
  >
    {children}
  </Pressable>
)
