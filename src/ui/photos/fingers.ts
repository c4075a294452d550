import type { GestureResponderEvent } from 'react-native'

/** Where the fingers are together, and how far the first two are apart. */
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
