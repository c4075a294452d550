import type { ViewProps } from 'react-native'
import { KeyboardAvoidingView, KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { KeyboardScrollViewProps } from './keyboardScrollTypes'

/** Provides the keyboard's position. */
export { KeyboardProvider as KeyboardHost } from 'react-native-keyboard-controller'

/** Keeps the focused field above the keyboard. Presses work while the keyboard is open. */
export const KeyboardScrollView = ({ bottomOffset = 100, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={bottomOffset} keyboardShouldPersistTaps="handled" {...props} />
)

/** Also works in a modal, where the toolkit's own view fails on Android. */
export const AboveKeyboard = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />

/** Moves a footer onto the keyboard, without its bottom inset. */
export const KeyboardFooter = (props: ViewProps) => {
  const { bottom } = useSafeAreaInsets()
  return <KeyboardStickyView offset={{ opened: bottom }} {...props} />
}
