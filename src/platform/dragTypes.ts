import type { Animated, ViewProps } from 'react-native'

export type DragAreaProps = Animated.AnimatedProps<ViewProps> & {
  /**
   * Horizontal distance at which the drag starts; until then the page can scroll. Without it the drag starts at once.
   */
  slop?: number
  onStart?: () => void
  /** `way` is the distance since the touch, in units. */
  onMove: (way: number) => void
  /** `speed` in units per millisecond. */
  onEnd: (way: number, speed: number) => void
}
