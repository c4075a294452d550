import type { ViewProps } from 'react-native'
import { KeyboardAvoidingView, KeyboardAwareScrollView } from 'react-native-keyboard-controller'

import type { KeyboardScrollViewProps } from './keyboardScrollTypes'

/** Tells what is below it where the keyboard stands. */
export { KeyboardProvider as KeyboardHost } from 'react-native-keyboard-controller'

/** A page of fields that keeps the focused one above the keyboard. Presses count while the keyboard is up. */
export const KeyboardScrollView = ({ bottomOffset = 100, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={bottomOffset} keyboardShouldPersistTaps="handled" {...props} />
)

/** Leaves what it holds the room above the keyboard, in a modal too, which the toolkit's own view doesn't do on Android. */
export const AboveKeyboard = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />
