import type { RefObject } from 'react'

export type PanAndZoom = {
  /** Pixels per press of an arrow key. */
  step: number
  /** Zoom factor per press of "+". */
  factor: number
  move: (right: number, down: number) => void
  /** `at` is the point that stays in place, in pixels from the element's centre. */
  zoom: (factor: number, at?: { x: number; y: number }) => void
  /** Lets the page scroll by the wheel; zooming then needs the Control key. */
  isInPage?: boolean
  /** Also handles keys while nothing in the element has the focus. */
  isGlobal?: boolean
}

/** For browsers only. */
export const usePanAndZoom = (_element: RefObject<unknown>, _options: PanAndZoom) => undefined
