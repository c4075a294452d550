/** Distance at which a press becomes a drag. */
export const SLOP = 10

/** Of nested strips, only the innermost is dragged. */
let taken: Event | undefined

type Listeners = {
  onStart?: () => unknown
  /** `from` is the scroll position before the drag, `way` its distance. */
  onEnd?: (from: number, way: number) => void
}

/** Lets the mouse drag a horizontal strip, as a finger does. */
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
      // With pointer capture the strip gets the click, not the card below the mouse.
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
  // Prevents the browser's own drag and drop of pictures.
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
