import type { ReactNode } from 'react'

export type ReviewPageProps = {
  address: string
  /** Stands above the page, as high as `titleHeight`. */
  title: ReactNode
  titleHeight: number
  /** Bounds of the whole, its title included. */
  minHeight?: number
  maxHeight?: number
  /** The page can't be shown. */
  onGone: () => void
  /** Stands in for the page where the platform shows none: a button that opens the address. */
  children: ReactNode
}
