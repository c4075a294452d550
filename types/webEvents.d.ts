import 'react-native'

declare module 'react-native' {
  interface NativeTouchEvent {
    /** The browser's name of `locationX`. */
    offsetX?: number
  }

  interface ViewProps {
    /** Browsers only. */
    onMouseDown?: (event: { preventDefault: () => void }) => void
  }
}
