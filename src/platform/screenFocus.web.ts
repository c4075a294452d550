import { isFieldOnPhone } from './browser/restoreFocus'
import { navigationRef } from './navigation'
import { countOverlays, onOverlayChange } from './overlayStack'

const APP = 'Wenlow'
const STEP_MS = 50
/** After this time a screen is assumed to have no heading. */
const LONGEST_MS = 10_000

const isShown = (element: Element) => element.isConnected && getComputedStyle(element).visibility === 'visible'

const shownHeading = (root: HTMLElement) => [...root.querySelectorAll('h1')].find(isShown)

const focusOn = (element: HTMLElement) => element.focus({ preventScroll: true })

/**
 * For keyboard and screen reader users: sets the page's title to the screen's name, focuses the heading of a new
 * screen, and on a return the control that had the focus before.
 */
export const followScreens = () => {
  const root = document.getElementById('root')!
  /** The last focused control of each screen, by the screen's heading. */
  const visited = new Map<HTMLElement, HTMLElement>()
  let timer = 0

  const trackFocus = ({ target }: FocusEvent) => {
    const heading = shownHeading(root)
    if (heading && target instanceof HTMLElement && root.contains(target)) visited.set(heading, target)
  }

  const update = (began = performance.now()) => {
    clearTimeout(timer)
    const heading = shownHeading(root)
    const name = heading?.ariaLabel ?? heading?.textContent
    document.title = name ? `${name} – ${APP}` : APP

    const { activeElement } = document
    // A closing sheet may still hold the focus.
    const isInClosedSheet = countOverlays() === 0 && activeElement?.closest('[aria-modal]')
    const isHeld = !isInClosedSheet && activeElement && activeElement !== document.body && isShown(activeElement)
    // Right after the page has loaded, the focus stays at its top.
    if (!isHeld && !isInClosedSheet && navigator.userActivation.hasBeenActive) {
      for (const known of visited.keys()) if (!known.isConnected) visited.delete(known)
      const previous = heading && visited.get(heading)
      if (heading) heading.tabIndex = -1
      // If that control is gone, the heading gets the focus: any other control could be pressed by mistake.
      const next = previous && isShown(previous) && !isFieldOnPhone(previous) ? previous : heading
      if (next) focusOn(next)
    }
    if ((!heading || isInClosedSheet) && performance.now() - began < LONGEST_MS)
      timer = window.setTimeout(() => update(began), STEP_MS)
  }

  const updateNow = () => update()
  /** A control that is removed by its own press loses the focus. */
  const onFocusLoss = ({ target, relatedTarget }: FocusEvent) => {
    if (relatedTarget) return
    setTimeout(() => {
      if (!(target as Element).isConnected && document.activeElement === document.body) updateNow()
    })
  }
  updateNow()
  root.addEventListener('focusin', trackFocus)
  root.addEventListener('focusout', onFocusLoss)
  const unfollowState = navigationRef.addListener('state', updateNow)
  const unfollowOverlays = onOverlayChange(updateNow)
  return () => {
    clearTimeout(timer)
    root.removeEventListener('focusin', trackFocus)
    root.removeEventListener('focusout', onFocusLoss)
    unfollowState()
    unfollowOverlays()
  }
}
