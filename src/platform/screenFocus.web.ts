import { countOpen, onOpenChange } from './backHandlers'
import { navigationRef } from './navigation'

const APP = 'Wenlow'
const STEP_MS = 50
/** Screens whose heading hasn't come by then have none. */
const LONGEST_MS = 10_000

const isShown = (element: Element) => element.isConnected && getComputedStyle(element).visibility === 'visible'

/** A phone's browser would raise the keyboard. */
const isFieldOnPhone = (element: Element) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

const focusOn = (element: HTMLElement) => element.focus({ preventScroll: true })

/**
 * Tells people who use the keyboard or a screen reader where they are: the page's title names the screen, a new one gets
 * the focus on its heading, and one that they return to on the control that they left it by.
 */
export const followScreens = () => {
  const root = document.getElementById('root')!
  /** What had the focus on the screens that stand, the newest last. */
  const visited = new Set<HTMLElement>()
  let timer = 0

  const note = ({ target }: FocusEvent) => {
    if (!(target instanceof HTMLElement) || !root.contains(target)) return
    visited.delete(target)
    visited.add(target)
  }

  const tell = (began = performance.now()) => {
    clearTimeout(timer)
    const heading = [...root.querySelectorAll('h1')].find(isShown)
    const name = heading?.ariaLabel ?? heading?.textContent
    document.title = name ? `${name} – ${APP}` : APP

    const { activeElement } = document
    // A sheet on its way out has it still.
    const isOver = countOpen() === 0 && activeElement?.closest('[aria-modal]')
    const isHeld = !isOver && activeElement && activeElement !== document.body && isShown(activeElement)
    // Whoever has only just come begins at the top of the page.
    if (!isHeld && !isOver && navigator.userActivation.hasBeenActive) {
      for (const element of visited) if (!element.isConnected) visited.delete(element)
      const left = [...visited].findLast(element => isShown(element) && !isFieldOnPhone(element))
      if (heading) heading.tabIndex = -1
      const next = left ?? heading
      if (next) focusOn(next)
    }
    if ((!heading || isOver) && performance.now() - began < LONGEST_MS)
      timer = window.setTimeout(() => tell(began), STEP_MS)
  }

  const look = () => tell()
  look()
  root.addEventListener('focusin', note)
  const unfollowState = navigationRef.addListener('state', look)
  const unfollowOpen = onOpenChange(look)
  return () => {
    clearTimeout(timer)
    root.removeEventListener('focusin', note)
    unfollowState()
    unfollowOpen()
  }
}
