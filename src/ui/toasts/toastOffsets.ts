import { initialWindowMetrics } from 'react-native-safe-area-context'

import { createSignal } from '@/platform/createSignal'

type Footer = { height: number; isInView: () => boolean }

const footers = new Set<Footer>()
const { emit: changed, subscribe } = createSignal()

/** Registers a footer that toasts must not cover. Returns a remove function. */
export const addToastOffset = (footer: Footer) => {
  footers.add(footer)
  changed()
  return () => {
    footers.delete(footer)
    changed()
  }
}

export const onToastOffsetChange = subscribe

/** Least distance between a toast and the footer or sheet below it. */
export const TOAST_GAP = 12

/** Least bottom offset at which a toast covers neither a footer of the focused screen nor the system's navigation bar. */
export const toastOffset = () =>
  Math.max(
    initialWindowMetrics?.insets.bottom ?? 0,
    ...[...footers].filter(footer => footer.isInView()).map(({ height }) => height + TOAST_GAP),
  )
