import { type RefObject, useEffect } from 'react'
import type { ScrollView } from 'react-native'

/**
 * In browsers a scroll view without controls must be a tab stop to be scrollable by keyboard. By default Firefox makes
 * every scroll view one, Safari none.
 */
export const useScrollStop = (scroller: RefObject<ScrollView | null>) =>
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as unknown as HTMLElement
    element.tabIndex = element.querySelector('[tabindex="0"]') ? -1 : 0
  })
