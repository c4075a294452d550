import { useRef } from 'react'
import { Animated, type PointerEvent } from 'react-native'

import type { DragAreaProps } from './dragTypes'

type Drag = { from: number; at: number; time: number; speed: number; isOn: boolean }

/** A hand that has paused for so long lets go without speed. */
const PAUSE_MS = 80

/** Takes a sideways drag by mouse or finger. The phones' gesture library would double the kit's size here. */
export const DragArea = ({ slop = 0, onStart, onMove, onEnd, style, ...view }: DragAreaProps) => {
  const drag = useRef<Drag>(undefined)

  // A held pointer also keeps the press from what lies under it.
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
