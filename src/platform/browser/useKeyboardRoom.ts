import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

import { elementOf } from './elementOf'

/** In the browser the on-screen keyboard covers the page's lower part, so the sheet is raised above it. */
export const useKeyboardRoom = (panel: RefObject<View | null>) =>
  useEffect(() => {
    const viewport = window.visualViewport
    if (!viewport) return
    const raise = () => {
      const element = elementOf(panel.current)
      const room = element?.parentElement?.clientHeight
      if (!element || !room) return
      const covered = room - viewport.height - viewport.offsetTop
      // Zooming and the address bar also shrink the visible area.
      const keyboard = viewport.scale < 1.05 && covered > 100 ? covered : 0
      element.style.bottom = `${keyboard}px`
      element.style.maxHeight = `calc(100% - ${keyboard}px)`
      if (keyboard && element.contains(document.activeElement))
        document.activeElement?.scrollIntoView({ block: 'nearest' })
    }
    viewport.addEventListener('resize', raise)
    viewport.addEventListener('scroll', raise)
    return () => {
      viewport.removeEventListener('resize', raise)
      viewport.removeEventListener('scroll', raise)
    }
  }, [panel])
