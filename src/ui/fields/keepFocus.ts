import { Platform, type ViewProps } from 'react-native'

/** For a button inside a field: in the browser a press on it would take the focus from the text box. */
export const keepFocus: ViewProps | undefined =
  Platform.OS === 'web' ? { onMouseDown: event => event.preventDefault() } : undefined
