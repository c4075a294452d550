import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type CarouselProps = {
  /** Each needs a stable key. */
  children: ReactElement[]
  page: number
  /** Called with the index of the page where a swipe ended. */
  onPage: (page: number) => void
  /** Defaults to the app's width. */
  pageWidth?: number
  /** Margin at both ends, in which the neighbouring pages are partly visible. */
  inset?: number
  /** False stops swipes hard at both ends. Phones only. */
  bounces?: boolean
  /** Read by screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
}
