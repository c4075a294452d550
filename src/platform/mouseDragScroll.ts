/** How far the mouse goes before it is clear that it pulls. */
export const SLOP = 10

/** A strip within a page of another one takes the mouse for itself. */
let taken: Event | undefined

type Listeners = {
  onStart?: () => unknown
  /** Hears where the strip stood before, and how far it was pulled. */
  onEnd?: (from: number, way: number) => void
}

/** In the browser: lets the mouse pull a strip sideways, as a finger does. */
export const dragScrollByMouse = (element: HTMLElement, { onStart, onEnd }: Listeners = {}) => {
  let drag: { x: number; left: number; isOn: boolean } | undefined

  const press = (event: PointerEvent) => {
    if (taken === event) return
    taken = event
    if (event.pointerType === 'mouse' && event.button === 0)
      drag = { x: event.clientX, left: element.scrollLeft, isOn: false }
  }
  const pull = (event: PointerEvent) => {
    const way = drag ? drag.x - event.clientX : 0
    if (!drag || (!drag.isOn && Math.abs(way) < SLOP)) return
    if (!drag.isOn) {
      // The strip then gets the click too, and not the card under the mouse.
      element.setPointerCapture(event.pointerId)
      onStart?.()
    }
    drag.isOn = true
    element.scrollLeft = drag.left + way
  }
  const letGo = (event: PointerEvent) => {
    const ended = drag
    drag = undefined
    if (ended?.isOn) onEnd?.(ended.left, ended.x - event.clientX)
  }
  // The browser would carry a picture away.
  const keepPicture = (event: Event) => event.preventDefault()

  element.addEventListener('pointerdown', press)
  element.addEventListener('dragstart', keepPicture)
  window.addEventListener('pointermove', pull)
  window.addEventListener('pointerup', letGo)
  return {
    isHeld: () => Boolean(drag),
    stop: () => {
      element.removeEventListener('pointerdown', press)
      element.removeEventListener('dragstart', keepPicture)
      window.removeEventListener('pointermove', pull)
      window.removeEventListener('pointerup', letGo)
    },
  }
}
