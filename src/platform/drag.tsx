import { Animated } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

import type { DragAreaProps } from './dragTypes'

/** Horizontal only. */
export const DragArea = ({ slop = 0, onStart, onMove, onEnd, ...view }: DragAreaProps) => {
  const pan = Gesture.Pan()
    .runOnJS(true)
    .onStart(() => onStart?.())
    .onUpdate(({ translationX }) => onMove(translationX))
    .onEnd(({ translationX, velocityX }) => onEnd(translationX, velocityX / 1000))
  if (slop) pan.activeOffsetX([-slop, slop]).failOffsetY([-slop, slop])
  else pan.minDistance(0)

  return (
    <GestureDetector gesture={pan}>
      <Animated.View collapsable={false} {...view} />
    </GestureDetector>
  )
}
