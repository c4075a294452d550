import 'react-native'

declare module 'react-native' {
  interface NativeTouchEvent {
    /** The browser's own name for `locationX`. */
    offsetX?: number
  }
}
