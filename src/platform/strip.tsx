import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

/** Things beside each other, more than fit the screen. The browser's lets the mouse pull it. */
export const Strip = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />
)
