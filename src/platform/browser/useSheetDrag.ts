import { type RefObject, useEffect, useRef } from 'react'
import type { View } from 'react-native'

import { elementOf } from './elementOf'
import type { SheetMotion } from './sheetMotion'

type Options = {
  byHandle: boolean
  byContent: boolean
  canClose: boolean
  moveTo: (index: number) => void
}

/** Distance at which a touch becomes a drag. */
const SLOP = 6

const isScrolled = (from: EventTarget | null, panel: HTMLElement) => {
  for (let node = from as HTMLElement | null; node && node !== panel; node = node.parentElement) {
    if (node.scrollTop > 0) return true
  }
  return false
}

/** Drags a browser's sheet by its handle, or by its content while that is scrolled to the top. */
export const useSheetDrag = (
  panelRef: RefObject<View | null>,
  handleRef: RefObject<View | null>,
  motion: SheetMotion,
  options: Options,
) => {
  const latest = useRef(options)
  useEffect(() => {
    latest.current = options
  })

  useEffect(() => {
    const panel = elementOf(panelRef.current)
    const handle = elementOf(handleRef.current)
    if (!panel) return
    let drag: ReturnType<SheetMotion['grab']>
    const letGo = () => {
      if (drag) latest.current.moveTo(drag.letGo())
      drag = undefined
    }

    let pressedAt = 0
    const press = (event: PointerEvent) => {
      if (!latest.current.byHandle || event.button > 0) return
      pressedAt = event.clientY
      handle?.setPointerCapture(event.pointerId)
      drag = motion.grab(latest.current.canClose)
    }
    const pull = (event: PointerEvent) => drag?.moveBy(event.clientY - pressedAt)
    handle?.addEventListener('pointerdown', press)
    handle?.addEventListener('pointermove', pull)
    handle?.addEventListener('pointerup', letGo)
    handle?.addEventListener('pointercancel', letGo)

    let touch: { x: number; y: number; isFree: boolean } | undefined
    const touchDown = (event: TouchEvent) => {
      const [finger] = event.touches
      const isOurs = latest.current.byContent && event.touches.length === 1 && !handle?.contains(event.target as Node)
      touch = isOurs && finger ? { x: finger.clientX, y: finger.clientY, isFree: true } : undefined
    }
    const touchMove = (event: TouchEvent) => {
      const [finger] = event.touches
      if (!touch || !finger) return
      const way = finger.clientY - touch.y
      if (touch.isFree && Math.max(Math.abs(way), Math.abs(finger.clientX - touch.x)) > SLOP) {
        touch.isFree = false
        const isDown = way > Math.abs(finger.clientX - touch.x)
        if (isDown && event.cancelable && !isScrolled(event.target, panel)) {
          touch.y = finger.clientY
          drag = motion.grab(latest.current.canClose)
        }
      }
      if (!drag) return
      event.preventDefault()
      drag.moveBy(finger.clientY - touch.y)
    }
    const touchUp = () => {
      if (touch) letGo()
      touch = undefined
    }
    panel.addEventListener('touchstart', touchDown, { passive: true })
    panel.addEventListener('touchmove', touchMove, { passive: false })
    panel.addEventListener('touchend', touchUp)
    panel.addEventListener('touchcancel', touchUp)

    return () => {
      handle?.removeEventListener('pointerdown', press)
      handle?.removeEventListener('pointermove', pull)
      handle?.removeEventListener('pointerup', letGo)
      handle?.removeEventListener('pointercancel', letGo)
      panel.removeEventListener('touchstart', touchDown)
      panel.removeEventListener('touchmove', touchMove)
      panel.removeEventListener('touchend', touchUp)
      panel.removeEventListener('touchcancel', touchUp)
    }
  }, [panelRef, handleRef, motion])
}
