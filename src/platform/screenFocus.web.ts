import { navigationRef } from './navigation'
import { countOverlays, onOverlayChange } from './overlayStack'
import { isFieldOnPhone } from './restoreFocus'

const APP = 'Wenlow'
const STEP_MS = 50
/** Screens whose heading hasn't come by then have none. */
const LONGEST_MS = 10_000

const isShown = (element: Element) => element.isConnected && getComputedStyle(element).visibility === 'visible'

const shownHeading = (root: HTMLElement) => [...root.querySelectorAll('h1')].find(isShown)

const focusOn = (element: HTMLElement) => element.focus({ preventScroll: true })

/**
 * Tells people who use the keyboard or a screen reader where they are: the page's title names the screen, a new one gets
 * the focus on its heading, and one that they return to on the control that they left it by.
 */
export const followScreens = () => {
  const root = document.getElementById('root')!
  /** What had the focus last on each screen, which its heading stands for. */
  const visited = new Map<HTMLElement, HTMLElement>()
  let timer = 0

  const note = ({ target }: FocusEvent) => {
    const heading = shownHeading(root)
    if (heading && target instanceof HTMLElement && root.contains(target)) visited.set(heading, target)
  }

  const tell = (began = performance.now()) => {
    clearTimeout(timer)
    const heading = shownHeading(root)
    const name = heading?.ariaLabel ?? heading?.textContent
    document.title = name ? `${name} – ${APP}` : APP

    const { activeElement } = document
    // A sheet on its way out has it still.
    const isOver = countOverlays() === 0 && activeElement?.closest('[aria-modal]')
    const isHeld = !isOver && activeElement && activeElement !== document.body && isShown(activeElement)
    // Whoever has only just come begins at the top of the page.
    if (!isHeld && !isOver && navigator.userActivation.hasBeenActive) {
      for (const known of visited.keys()) if (!known.isConnected) visited.delete(known)
      const left = heading && visited.get(heading)
      if (heading) heading.tabIndex = -1
      // Where that has gone, an older control would take a press that nobody meant for it.
      const next = left && isShown(left) && !isFieldOnPhone(left) ? left : heading
      if (next) focusOn(next)
    }
    if ((!heading || isOver) && performance.now() - began < LONGEST_MS)
      timer = window.setTimeout(() => tell(began), STEP_MS)
  }

  const look = () => tell()
  /** A control that vanishes with its press takes the focus along. */
  const noteLoss = ({ target, relatedTarget }: FocusEvent) => {
    if (relatedTarget) return
    setTimeout(() => {
      if (!(target as Element).isConnected && document.activeElement === document.body) look()
    })
  }
  look()
  root.addEventListener('focusin', note)
  root.addEventListener('focusout', noteLoss)
  const unfollowState = navigationRef.addListener('state', look)
  const unfollowOpen = onOverlayChange(look)
  return () => {
    clearTimeout(timer)
    root.removeEventListener('focusin', note)
    root.removeEventListener('focusout', noteLoss)
    unfollowState()
    unfollowOpen()
  }
}
