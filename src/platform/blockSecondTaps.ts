import { guardUnexpectedOverlays } from './guardUnexpectedOverlays'

const WATCHED_MS = 1000
const SHIELDED_MS = 400
/** A finger doesn't hit the same place twice. */
const SIZE = 48

const SHIELD = 'press-shield'
const CONTROLS = '[role], [tabindex], a, button, input, textarea'

const controlAt = (x: number, y: number) => document.elementFromPoint(x, y)?.closest(CONTROLS) ?? null

const cover = (place: string, duration: number) => {
  const element = document.createElement('div')
  element.className = SHIELD
  element.setAttribute('aria-hidden', 'true')
  element.style.cssText = `position:fixed;z-index:2147483647;${place}`
  document.body.append(element)
  setTimeout(() => element.remove(), duration)
}

const shield = (x: number, y: number) => {
  // In a wide window the page's body is a frame, and fixed places count from its corner.
  const { left, top } = document.body.getBoundingClientRect()
  const corner = `left:${x - left - SIZE / 2}px;top:${y - top - SIZE / 2}px`
  cover(`width:${SIZE}px;height:${SIZE}px;${corner}`, SHIELDED_MS)
}

const PRESS_KEYS = ['Enter', ' ']

/** Keeps all presses away, those of the keyboard too: a new dialog gives its button the focus. */
const coverScreen = (duration: number) => {
  cover('inset:0', duration)
  const keepKey = (event: KeyboardEvent) => {
    if (!PRESS_KEYS.includes(event.key)) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  window.addEventListener('keydown', keepKey, true)
  setTimeout(() => window.removeEventListener('keydown', keepKey, true), duration)
}

/**
 * The second tap of a double tap must not press what a new screen or sheet has just put under the finger. So that place
 * alone takes no presses for a moment; the rest of the screen and the keyboard work at once. What rises by itself takes
 * none at all at first.
 */
export const blockSecondTaps = () => {
  let frame = 0
  /** Looks once more at the last press's place, and answers whether something new lies there. */
  let look: (() => boolean) | undefined
  let down = { x: 0, y: 0 }
  let isKept = false
  const { notePress } = guardUnexpectedOverlays(coverScreen)

  const stop = () => {
    cancelAnimationFrame(frame)
    look = undefined
  }

  const follow = ({ clientX: x, clientY: y, detail, target, timeStamp }: MouseEvent) => {
    // Key presses have no position, and a blocked tap starts nothing.
    if (detail === 0 || isKept || (target instanceof Element && target.className === SHIELD)) return
    stop()
    // A drag may continue at once.
    if (Math.hypot(x - down.x, y - down.y) > SIZE / 4) return
    const pressed = controlAt(x, y)
    look = () => {
      const isFresh = controlAt(x, y) !== pressed
      if (isFresh) shield(x, y)
      if (isFresh || performance.now() - timeStamp > WATCHED_MS) stop()
      return isFresh
    }
    frame = requestAnimationFrame(watch)
  }
  const watch = () => {
    look?.()
    if (look) frame = requestAnimationFrame(watch)
  }

  // A tap can also come before the next frame, and so before the shield.
  const begin = (event: PointerEvent) => {
    notePress()
    const { clientX: x, clientY: y } = event
    isKept = Math.hypot(x - down.x, y - down.y) < SIZE / 2 && look?.() === true
    down = { x, y }
    keep(event)
  }
  const keep = (event: Event) => {
    if (isKept) event.stopImmediatePropagation()
  }

  window.addEventListener('click', follow, true)
  window.addEventListener('keydown', notePress, true)
  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('mousedown', keep, true)
  window.addEventListener('touchstart', keep, { capture: true, passive: true })
  // What is scrolled under the finger was there before.
  window.addEventListener('wheel', stop, { capture: true, passive: true })
  window.addEventListener('touchmove', stop, { capture: true, passive: true })
}
