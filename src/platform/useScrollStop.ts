import { type RefObject, useEffect } from 'react'
import type { ScrollView } from 'react-native'

/** For a browser: lets the keyboard reach what scrolls and holds no control. Safari doesn't do so by itself. */
export const useScrollStop = (scroller: RefObject<ScrollView | null>) =>
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement
    if (element.querySelector('[tabindex="0"]')) element.removeAttribute('tabindex')
    else element.tabIndex = 0
  })
