import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type CarouselProps = {
  /** Each with a key: one that moves because others come or go stays as it is. */
  children: ReactElement[]
  /** The page in view; a new one turns the carousel. */
  page: number
  /** Called with the position of the page that has come to rest. */
  onPage: (page: number) => void
  /** Without it, each page is as wide as the app. */
  pageWidth?: number
  /** Room before the first page and behind the last, where the neighbours look in. */
  inset?: number
  /** What a screen reader calls all of it. */
  label?: string
  style?: StyleProp<ViewStyle>
}
