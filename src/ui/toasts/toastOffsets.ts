import { initialWindowMetrics } from 'react-native-safe-area-context'

type Foot = { height: number; isInView: () => boolean }

const feet = new Set<Foot>()
const listeners = new Set<() => void>()
const changed = () => listeners.forEach(listener => listener())

/** Registers what stays at a screen's foot. Call the result when it has gone. */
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

/** How far what stands at the foot of the screen in view reaches up. */
export const toastOffset = () =>
  Math.max(
    initialWindowMetrics?.insets.bottom ?? 0,
    ...[...feet].filter(foot => foot.isInView()).map(({ height }) => height),
  )
