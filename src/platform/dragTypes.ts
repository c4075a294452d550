import type { Animated, ViewProps } from 'react-native'

export type DragAreaProps = Animated.AnimatedProps<ViewProps> & {
  /** Units sideways before the drag starts; the page scrolls until then. Without it the drag starts at once. */
  slop?: number
  onStart?: () => void
  /** The way since the press, in units. */
  onMove: (way: number) => void
  /** `speed` in units a millisecond. */
  onEnd: (way: number, speed: number) => void
}
