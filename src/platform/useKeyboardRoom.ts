import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

import { elementOf } from './elementOf'

/** In the browser the on-screen keyboard covers the page's lower part, so the sheet is raised above it. */
export const useKeyboardRoom = (panel: RefObject<View | null>) =>
  useEffect(() => {
    const seen = window.visualViewport
    if (!seen) return
    const stepUp = () => {
      const element = elementOf(panel.current)
      const room = element?.parentElement?.clientHeight
      if (!element || !room) return
      const covered = room - seen.height - seen.offsetTop
      // Zooming and the address bar also shrink the visible area.
      const keyboard = seen.scale < 1.05 && covered > 100 ? covered : 0
      element.style.bottom = `${keyboard}px`
      element.style.maxHeight = `calc(100% - ${keyboard}px)`
      if (keyboard && element.contains(document.activeElement))
        document.activeElement?.scrollIntoView({ block: 'nearest' })
    }
    seen.addEventListener('resize', stepUp)
    seen.addEventListener('scroll', stepUp)
    return () => {
      seen.removeEventListener('resize', stepUp)
      seen.removeEventListener('scroll', stepUp)
    }
  }, [panel])
