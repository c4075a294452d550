import 'react-native'

declare module 'react-native' {
  interface NativeTouchEvent {
    /** The browser's own name for `locationX`. */
    offsetX?: number
  }

  interface ViewProps {
    /** Called by the browser alone. */
    onMouseDown?: (event: { preventDefault: () => void }) => void
  }
}
