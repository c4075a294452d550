import { initialWindowMetrics } from 'react-native-safe-area-context'

type Foot = { height: number; isInView: () => boolean }

const feet = new Set<Foot>()
const listeners = new Set<() => void>()
const changed = () => listeners.forEach(listener => listener())

/** Registers a footer that toasts must not cover. Returns a remove function. */
export const addToastOffset = (foot: Foot) => {
  feet.add(foot)
  changed()
  return () => {
    feet.delete(foot)
    changed()
  }
}

export const onToastOffsetChange = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Least distance between a toast and the footer or sheet below it. */
export const TOAST_GAP = 12

/** Least bottom offset at which a toast covers neither a footer of the focused screen nor the system's navigation bar. */
export const toastOffset = () =>
  Math.max(
    initialWindowMetrics?.insets.bottom ?? 0,
    ...[...feet].filter(foot => foot.isInView()).map(({ height }) => height + TOAST_GAP),
  )
