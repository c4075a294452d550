import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

/** A horizontal scroll view. In the browser the mouse can drag it. */
export const Strip = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />
)
