import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export type KeyboardScrollViewProps = ScrollViewProps & {
  /** Distance between the focused field and the keyboard. */
  bottomOffset?: number
  ref?: Ref<ScrollView>
}
