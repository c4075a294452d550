import { Platform, type ViewProps } from 'react-native'

/** For buttons inside a field: in browsers, pressing them would blur the text box. */
export const keepFocus: ViewProps | undefined =
  Platform.OS === 'web' ? { onMouseDown: event => event.preventDefault() } : undefined
