import type { ReactNode } from 'react'

export type ReviewPageProps = {
  address: string
  /** Above the page, `titleHeight` high. */
  title: ReactNode
  titleHeight: number
  /** Least height, including the title. */
  minHeight?: number
  maxHeight?: number
  /** Called when the page can't be loaded. */
  onGone: () => void
  /** Replaces the page in browsers: a button that opens the address. */
  children: ReactNode
}
