import { type RefObject, useEffect, useEffectEvent } from 'react'

import type { PanAndZoom } from './usePanAndZoom'

const arrows: Record<string, [right: number, down: number]> = {
  ArrowLeft: [1, 0],
  ArrowRight: [-1, 0],
  ArrowUp: [0, 1],
  ArrowDown: [0, -1],
}

/** Pans and zooms by the arrow keys, "+" and "−", and the mouse wheel. */
export const usePanAndZoom = (element: RefObject<unknown>, options: PanAndZoom) => {
  const { step, factor, move, zoom, isInPage = false, isGlobal = false } = options

  const pressKey = useEffectEvent((event: KeyboardEvent) => {
    const arrow = arrows[event.key]
    if (arrow) move(arrow[0] * step, arrow[1] * step)
    else if (event.key === '+' || event.key === '=') zoom(factor)
    else if (event.key === '-') zoom(1 / factor)
    else return
    event.preventDefault()
  })
  const turnWheel = useEffectEvent((event: WheelEvent) => {
    const frame = (element.current as HTMLElement | null)?.getBoundingClientRect()
    if (!frame || (isInPage && !event.ctrlKey)) return
    // A pinch on a touch pad is also a wheel event, with `ctrlKey` set, and would zoom the page.
    event.preventDefault()
    const at = { x: event.clientX - frame.x - frame.width / 2, y: event.clientY - frame.y - frame.height / 2 }
    zoom(Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002)), at)
  })

  useEffect(() => {
    const target = isGlobal ? document.body : (element.current as HTMLElement)
    const onKey = (event: KeyboardEvent) => pressKey(event)
    const onWheel = (event: WheelEvent) => turnWheel(event)
    target.addEventListener('keydown', onKey)
    // React's wheel listeners are passive and can't prevent scrolling.
    target.addEventListener('wheel', onWheel, { passive: false })
    return () => {
      target.removeEventListener('keydown', onKey)
      target.removeEventListener('wheel', onWheel)
    }
  }, [element, isGlobal])
}
