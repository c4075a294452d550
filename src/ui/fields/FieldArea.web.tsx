import { type GestureResponderEvent, View, type ViewProps } from 'react-native'

import type { FieldAreaProps } from './FieldArea'

/**
 * What lies around a text box. In the browser the presses on a text box reach what lies around it as well, so only an
 * opener listens; its text box answers the keyboard itself.
 */
export const FieldArea = ({ isOpener, onTouch, onPress, children }: FieldAreaProps) => {
  const mouse = {
    onMouseDown: onTouch,
    onClick: (event: GestureResponderEvent) => {
      onTouch(event)
      onPress?.()
    },
  } as ViewProps
  return <View {...(isOpener ? mouse : undefined)}>{children}</View>
}
