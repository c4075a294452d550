import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'

import { elementOf } from '@/platform/elementOf'

import type { CropMoves } from './useCropKeys'

const STEP = 12
const ZOOM = 1.1

const arrowMoves: Record<string, [right: number, down: number]> = {
  ArrowLeft: [STEP, 0],
  ArrowRight: [-STEP, 0],
  ArrowUp: [0, STEP],
  ArrowDown: [0, -STEP],
}

/** Arrow keys move the photo; +, − and the mouse wheel zoom it. */
export const useCropKeys = (frameRef: RefObject<View | null>, moves: CropMoves) => {
  const move = useEffectEvent(moves.move)
  const zoom = useEffectEvent(moves.zoom)

  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const arrowMove = arrowMoves[event.key]
      if (arrowMove) move(...arrowMove)
      else if (event.key === '+' || event.key === '=') zoom(ZOOM)
      else if (event.key === '-') zoom(1 / ZOOM)
      else return
      event.preventDefault()
    }
    const turn = (event: WheelEvent) => {
      // A touch pad's pinch is a wheel event too and would zoom the page.
      event.preventDefault()
      const frame = elementOf(frameRef.current)?.getBoundingClientRect()
      if (!frame) return
      const at = { x: event.clientX - frame.x - frame.width / 2, y: event.clientY - frame.y - frame.height / 2 }
      zoom(Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002)), at)
    }
    document.addEventListener('keydown', press)
    document.addEventListener('wheel', turn, { passive: false })
    return () => {
      document.removeEventListener('keydown', press)
      document.removeEventListener('wheel', turn)
    }
  }, [frameRef])
}
