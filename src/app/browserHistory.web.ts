import type { NavigationState, PartialState } from '@react-navigation/native'

import { navigationRef } from '@/platform/navigation'
import { closeTopOverlay, countOverlays, onOverlayChange } from '@/platform/overlayStack'

import { stateOfPath } from './deepLinks'

/** The library's linking would write every parameter, secrets included, into the URL. */
export const linking = { enabled: false, prefixes: [] }

/** Initial navigation state from the page's URL. */
export const stateOfUrl = () => stateOfPath(location.pathname)

/** An empty URL leaves the current one unchanged. */
const KEEP_URL = ''

const tabPaths: Record<string, string> = {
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

const pathOf = (state: State): string => {
  const route = routeOf(state)
  if (!route || route.name === 'AuthStack' || route.name === 'LoadingScreen') {
    // While signed out, a deep link stays in the URL, so that it still opens after a reload. After a sign-out it is
    // removed, or the next user would land on the last one's screen.
    return wasSignedIn ? '/' : KEEP_URL
  }
  wasSignedIn = true
  const inner = route.state && routeOf(route.state)
  const { profileId } = (inner?.params ?? {}) as { profileId?: string }
  if (inner?.name === 'ProfileOverviewScreen' && profileId) return `/profile/${encodeURIComponent(profileId)}`
  // Other screens have no URL: a reload returns to their tab.
  const tabs = state.routes.find(({ name }) => name === 'TabNavigator')?.state
  return tabPaths[(tabs && routeOf(tabs)?.name) ?? 'Home'] ?? '/'
}

/** Number of Back steps until the app is left. */
const stepsIn = (state: State): number => {
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1
  const { routes, index = routes.length - 1 } = state
  return routes.slice(0, index + 1).reduce((steps, { state: inner }) => steps + (inner ? stepsIn(inner) : 0), index)
}

const canGoBack = () => countOverlays() > 0 || (navigationRef.isReady() && navigationRef.canGoBack())

const depthOfPage = () => (history.state as { depth?: number } | null)?.depth ?? 0

/**
 * Maps the browser's Back to the app's: close an overlay or leave a screen. The history keeps one entry per step, so
 * that quick presses don't leave the page. A closed overlay's entry is reused by the next one.
 */
export const followNavigation = () => {
  let depth = depthOfPage()

  const write = () => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
    const path = state ? pathOf(state) : KEEP_URL
    const steps = countOverlays() + (state ? stepsIn(state) : 0)
    const isCurrent = depthOfPage() === depth && [KEEP_URL, location.pathname].includes(path)
    // Adding an entry takes some milliseconds, which would delay a new screen.
    if (depth >= steps && !isCurrent) history.replaceState({ depth }, '', path)
    while (depth < steps) history.pushState({ depth: ++depth }, '', path)
  }

  const onMove = () => {
    const steps = depth - depthOfPage()
    depth -= steps
    // Only unused entries are left; one step before the first leaves the page.
    if (steps > 0 && !canGoBack()) return history.go(-depth || -1)
    for (let step = 0; step < steps && canGoBack(); step++) if (!closeTopOverlay()) navigationRef.goBack()
    // The transition may still run. Forward does nothing, but the URL must match the visible screen.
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
