import { type ReactNode, useEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import { elementOf } from './browser/elementOf'
import { restoreFocus } from './browser/restoreFocus'

/** Covers the page and open sheets, but lets presses through where it is empty. */
export const Overlay = ({ children }: { children: ReactNode }) => {
  const layer = useRef<View>(null)

  // An overlay that closes by itself would lose the focus, so it returns to its previous element.
  useEffect(() => {
    const element = elementOf(layer.current)!
    let previous: HTMLElement | undefined
    const trackFocus = ({ target, relatedTarget }: FocusEvent) => {
      const isInside = element.contains(target as Node)
      if (!isInside) previous = undefined
      else if (relatedTarget instanceof HTMLElement && !element.contains(relatedTarget)) previous = relatedTarget
    }
    const removals = new MutationObserver(() => restoreFocus(previous))
    removals.observe(element, { childList: true, subtree: true })
    document.addEventListener('focusin', trackFocus)
    return () => {
      removals.disconnect()
      document.removeEventListener('focusin', trackFocus)
    }
  }, [])

  return createPortal(
    <View aria-live="polite" pointerEvents="box-none" ref={layer} style={styles.layer}>
      {children}
    </View>,
    document.body,
  )
}

const styles = StyleSheet.create({
  // Sheets have z-index 9999. Clipped, so that hidden content can't make the page scroll.
  layer: { inset: 0, overflow: 'clip', position: 'fixed', zIndex: 20000 } as unknown as ViewStyle,
})
