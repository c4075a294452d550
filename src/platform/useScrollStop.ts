import { type RefObject, useEffect } from 'react'
import type { ScrollView } from 'react-native'

/**
 * For a browser: the keyboard stops at what scrolls if it holds no control. By themselves, Firefox would stop at each
 * and Safari at none.
 */
export const useScrollStop = (scroller: RefObject<ScrollView | null>) =>
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement
    element.tabIndex = element.querySelector('[tabindex="0"]') ? -1 : 0
  })
