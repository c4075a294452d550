import type { ScrollViewProps } from 'react-native'

export type KeyboardScrollViewProps = ScrollViewProps & {
  /** Distance between the focused field and the keyboard. */
  bottomOffset?: number
}
