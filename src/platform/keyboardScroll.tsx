import type { Ref } from 'react'
import type { ViewProps } from 'react-native'
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardStickyView,
} from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { KeyboardScrollViewProps } from './keyboardScrollTypes'

/** Tells what is below it where the keyboard stands. */
export { KeyboardProvider as KeyboardHost } from 'react-native-keyboard-controller'

/** A page of fields that keeps the focused one above the keyboard. Presses count while the keyboard is up. */
export const KeyboardScrollView = ({ bottomOffset = 100, ref, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    bottomOffset={bottomOffset}
    keyboardShouldPersistTaps="handled"
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    {...props}
  />
)

/** Leaves what it holds the room above the keyboard, in a modal too, which the toolkit's own view doesn't do on Android. */
export const AboveKeyboard = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />

/** Lifts the foot of a screen onto the keyboard. Its room for the phone's own bar stays behind. */
export const KeyboardFooter = (props: ViewProps) => {
  const { bottom } = useSafeAreaInsets()
  return <KeyboardStickyView offset={{ opened: bottom }} {...props} />
}
