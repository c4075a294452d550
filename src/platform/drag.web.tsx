import { useRef } from 'react'
import { Animated, type PointerEvent } from 'react-native'

import type { DragAreaProps } from './dragTypes'

type Drag = { from: number; at: number; time: number; speed: number; isOn: boolean }

/** A pause of this length before the release means a speed of 0. */
const PAUSE_MS = 80

/** Pointer events instead of the gesture library, which would double the kit's download size. */
export const DragArea = ({ slop = 0, onStart, onMove, onEnd, style, ...view }: DragAreaProps) => {
  const drag = useRef<Drag>(undefined)

  // Pointer capture also suppresses the click on the content.
  const hold = ({ currentTarget, nativeEvent }: PointerEvent) =>
    (currentTarget as unknown as Element).setPointerCapture(nativeEvent.pointerId)

  const press = (event: PointerEvent) => {
    const { button, clientX, isPrimary } = event.nativeEvent
    if (button || !isPrimary) return
    drag.current = { from: clientX, at: clientX, time: performance.now(), speed: 0, isOn: false }
    if (!slop) hold(event)
  }
  const pull = (event: PointerEvent) => {
    const { current } = drag
    const x = event.nativeEvent.clientX
    if (!current || (!current.isOn && Math.abs(x - current.from) < Math.max(slop, 1))) return
    if (!current.isOn) {
      current.isOn = true
      hold(event)
      onStart?.()
    }
    const now = performance.now()
    if (now > current.time) current.speed = (x - current.at) / (now - current.time)
    current.at = x
    current.time = now
    onMove(x - current.from)
  }
  const letGo = () => {
    const { current } = drag
    drag.current = undefined
    if (current?.isOn) onEnd(current.at - current.from, performance.now() - current.time < PAUSE_MS ? current.speed : 0)
  }

  return (
    <Animated.View
      {...view}
      onPointerCancel={letGo}
      onPointerDown={press}
      onPointerMove={pull}
      onPointerUp={letGo}
      style={[{ touchAction: slop ? 'pan-y' : 'none', userSelect: 'none' }, style]}
    />
  )
}
