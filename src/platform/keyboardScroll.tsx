import { KeyboardAwareScrollView } from 'react-native-keyboard-controller'

import type { KeyboardScrollViewProps } from './keyboardScrollTypes'

/** Tells what is below it where the keyboard stands. */
export { KeyboardProvider as KeyboardHost } from 'react-native-keyboard-controller'

/** A page of fields that keeps the focused one above the keyboard. Presses count while the keyboard is up. */
export const KeyboardScrollView = ({ bottomOffset = 100, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={bottomOffset} keyboardShouldPersistTaps="handled" {...props} />
)
