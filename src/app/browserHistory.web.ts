import type { NavigationState, PartialState } from '@react-navigation/native'

import { navigationRef } from '@/platform/navigation'
import { closeTopOverlay, countOverlays, onOverlayChange } from '@/platform/overlayStack'

import { stateOfPath } from './deepLinks'

/** The library's own linking would write every parameter, secrets too, into the address bar and into its links. */
export const linking = { enabled: false, prefixes: [] }

/** The screens that the page's address asks for at start. */
export const stateOfAddress = () => stateOfPath(location.pathname)

/** An empty address leaves the bar as it is. */
const STAY = ''

const tabAddresses: Record<string, string> = {
  Home: '/home',
  ExploreThemes: '/explore',
  Circles: '/circles',
  Trips: '/trips',
  Alerts: '/alerts',
  Menu: '/menu',
}

type State = NavigationState | PartialState<NavigationState>

const routeOf = (state: State) => state.routes[state.index ?? state.routes.length - 1]

let wasSignedIn = false

const addressOf = (state: State): string => {
  const route = routeOf(state)
  if (!route || route.name === 'AuthStack' || route.name === 'LoadingScreen') {
    // A link that brought a signed-out person stays in the bar, so that it still opens after a reload. Where somebody
    // has signed out, it would take the next person to the last one's place.
    return wasSignedIn ? '/' : STAY
  }
  wasSignedIn = true
  const inner = route.state && routeOf(route.state)
  const { profileId } = (inner?.params ?? {}) as { profileId?: string }
  if (inner?.name === 'ProfileOverviewScreen' && profileId) return `/profile/${encodeURIComponent(profileId)}`
  // Other screens have no address: a reload leads back to the tab that they were opened from.
  const tabs = state.routes.find(({ name }) => name === 'TabNavigator')?.state
  return tabAddresses[(tabs && routeOf(tabs)?.name) ?? 'Home'] ?? '/'
}

/** How many screens and tabs can be left, one after the other. */
const stepsIn = (state: State): number => {
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1
  const { routes, index = routes.length - 1 } = state
  return routes.slice(0, index + 1).reduce((steps, { state: inner }) => steps + (inner ? stepsIn(inner) : 0), index)
}

const canGoBack = () => countOverlays() > 0 || (navigationRef.isReady() && navigationRef.canGoBack())

const depthOfPage = () => (history.state as { depth?: number } | null)?.depth ?? 0

/**
 * Makes the browser's Back do what a phone's Back does: close a sheet or leave a screen. The history has an entry for
 * each step back, so that quick presses don't leave the page. What is closed in the app leaves its entry to the next
 * thing that opens.
 */
export const followNavigation = () => {
  let depth = depthOfPage()

  const write = () => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
    const address = state ? addressOf(state) : STAY
    const steps = countOverlays() + (state ? stepsIn(state) : 0)
    const isNoted = depthOfPage() === depth && [STAY, location.pathname].includes(address)
    // Each entry takes a browser some milliseconds, in which a new screen waits.
    if (depth >= steps && !isNoted) history.replaceState({ depth }, '', address)
    while (depth < steps) history.pushState({ depth: ++depth }, '', address)
  }

  const onMove = () => {
    const steps = depth - depthOfPage()
    depth -= steps
    // What is left are entries that nothing needs any more; before the first one lies the way out.
    if (steps > 0 && !canGoBack()) return history.go(-depth || -1)
    for (let step = 0; step < steps && canGoBack(); step++) if (!closeTopOverlay()) navigationRef.goBack()
    // The screen may still be changing. Forward leads nowhere, but the bar must go on naming what shows.
    setTimeout(write)
  }

  write()
  window.addEventListener('popstate', onMove)
  const unfollowState = navigationRef.addListener('state', write)
  const unfollowOpen = onOverlayChange(write)
  return () => {
    window.removeEventListener('popstate', onMove)
    unfollowState()
    unfollowOpen()
  }
}
