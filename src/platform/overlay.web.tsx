import { type ReactNode, useEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import { elementOf } from './elementOf'
import { restoreFocus } from './restoreFocus'

/** Lies over the whole page, open sheets too, and lets presses through where it shows nothing. */
export const Overlay = ({ children }: { children: ReactNode }) => {
  const layer = useRef<View>(null)

  // What closes itself takes the focus with it: that returns to where people came from.
  useEffect(() => {
    const element = elementOf(layer.current)!
    let left: HTMLElement | undefined
    const note = ({ target, relatedTarget }: FocusEvent) => {
      const isInside = element.contains(target as Node)
      if (!isInside) left = undefined
      else if (relatedTarget instanceof HTMLElement && !element.contains(relatedTarget)) left = relatedTarget
    }
    const removals = new MutationObserver(() => restoreFocus(left))
    removals.observe(element, { childList: true, subtree: true })
    document.addEventListener('focusin', note)
    return () => {
      removals.disconnect()
      document.removeEventListener('focusin', note)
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
  // Sheets stand at 9999; clipped, so that what waits outside the page can't scroll it.
  layer: { inset: 0, overflow: 'clip', position: 'fixed', zIndex: 20000 } as unknown as ViewStyle,
})
