import { guardUnexpectedOverlays } from '../guardUnexpectedOverlays'
import { emitPressStart } from '../pressStart'

const WATCHED_MS = 1000
const SHIELDED_MS = 400
/** Size of the blocked area: a finger doesn't hit the same point twice. */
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
  // In a wide window the body is a frame, and fixed positions are relative to it.
  const { left, top } = document.body.getBoundingClientRect()
  const corner = `left:${x - left - SIZE / 2}px;top:${y - top - SIZE / 2}px`
  cover(`width:${SIZE}px;height:${SIZE}px;${corner}`, SHIELDED_MS)
}

const PRESS_KEYS = ['Enter', ' ']

/** Blocks all presses, also those of the keyboard, since a new dialog focuses its button. */
const coverScreen = (duration: number) => {
  cover('inset:0', duration)
  const blockKey = (event: KeyboardEvent) => {
    if (!PRESS_KEYS.includes(event.key)) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  window.addEventListener('keydown', blockKey, true)
  setTimeout(() => window.removeEventListener('keydown', blockKey, true), duration)
}

/**
 * Blocks the second tap of a double tap where the first one has put a new control under the finger; the rest of the
 * screen and the keyboard work at once. An overlay that opens without a press blocks all presses for a moment.
 */
export const blockSecondTaps = () => {
  let frame = 0
  /** Shields the place of the last tap if another control is there by now, and returns whether it is. */
  let checkPlace: (() => boolean) | undefined
  let down = { x: 0, y: 0 }
  let isBlocked = false
  const { recordPress } = guardUnexpectedOverlays(coverScreen)

  const stopWatching = () => {
    cancelAnimationFrame(frame)
    checkPlace = undefined
  }
  const watchPlace = () => {
    checkPlace?.()
    if (checkPlace) frame = requestAnimationFrame(watchPlace)
  }

  const onClick = ({ clientX: x, clientY: y, detail, target, timeStamp }: MouseEvent) => {
    // Key presses have no position, and a blocked tap starts nothing.
    if (detail === 0 || isBlocked || (target instanceof Element && target.className === SHIELD)) return
    stopWatching()
    // A drag may continue at once.
    if (Math.hypot(x - down.x, y - down.y) > SIZE / 4) return
    const pressed = controlAt(x, y)
    checkPlace = () => {
      const isNew = controlAt(x, y) !== pressed
      if (isNew) shield(x, y)
      if (isNew || performance.now() - timeStamp > WATCHED_MS) stopWatching()
      return isNew
    }
    frame = requestAnimationFrame(watchPlace)
  }

  const block = (event: Event) => {
    if (isBlocked) event.stopImmediatePropagation()
  }
  const onPointerDown = (event: PointerEvent) => {
    emitPressStart()
    const { clientX: x, clientY: y } = event
    // The second tap can precede the next frame, and so the shield.
    isBlocked = Math.hypot(x - down.x, y - down.y) < SIZE / 2 && checkPlace?.() === true
    down = { x, y }
    block(event)
  }

  // A slow press opens its overlay on release.
  for (const type of ['pointerdown', 'pointerup', 'keydown', 'keyup']) window.addEventListener(type, recordPress, true)
  window.addEventListener('click', onClick, true)
  window.addEventListener('pointerdown', onPointerDown, true)
  window.addEventListener('mousedown', block, true)
  window.addEventListener('touchstart', block, { capture: true, passive: true })
  // Controls that are scrolled under the finger aren't new.
  window.addEventListener('wheel', stopWatching, { capture: true, passive: true })
  window.addEventListener('touchmove', stopWatching, { capture: true, passive: true })
}
