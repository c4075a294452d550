import type { ReactNode } from 'react'

export type CarouselProps = {
  /** One page each, as wide as the app. */
  children: ReactNode[]
  /** Called with the position of the page that has come to rest. */
  onPage: (page: number) => void
}
