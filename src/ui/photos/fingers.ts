import type { GestureResponderEvent } from 'react-native'

/** Centre of the first two touches, and their distance. */
export type Fingers = { count: number; x: number; y: number; apart: number }

export const fingersOf = ({ nativeEvent }: GestureResponderEvent): Fingers => {
  const [first, second] = nativeEvent.touches
  const one = first ?? nativeEvent
  if (!second) return { count: 1, x: one.pageX, y: one.pageY, apart: 1 }
  return {
    count: 2,
    x: (one.pageX + second.pageX) / 2,
    y: (one.pageY + second.pageY) / 2,
    apart: Math.hypot(one.pageX - second.pageX, one.pageY - second.pageY) || 1,
  }
}
