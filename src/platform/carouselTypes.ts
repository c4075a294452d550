import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type CarouselProps = {
  /** One page each, as wide as the app. */
  children: ReactNode[]
  /** The page in view; a new one turns the carousel. */
  page: number
  /** Called with the position of the page that has come to rest. */
  onPage: (page: number) => void
  style?: StyleProp<ViewStyle>
}
