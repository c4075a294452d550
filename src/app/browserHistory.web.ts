import type { NavigationState, PartialState } from '@react-navigation/native'

import { closeTop, isSomethingOpen, onOpenChange } from '@/platform/backHandlers'
import { navigationRef } from '@/platform/navigation'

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

const canGoBack = () => isSomethingOpen() || (navigationRef.isReady() && navigationRef.canGoBack())

/**
 * Makes the browser's Back do what a phone's Back does. The history holds two entries: the page's first one and, while
 * there is something to go back to, one above it. Back drops to the first, which closes a sheet or leaves a screen.
 */
export const followNavigation = () => {
  const write = () => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
    const address = state ? addressOf(state) : STAY
    if (canGoBack() && history.state?.depth !== 1) history.pushState({ depth: 1 }, '', address)
    else history.replaceState(history.state, '', address)
  }

  const onBack = () => {
    // Forward leads nowhere, but the bar must go on naming what shows.
    if (history.state?.depth === 1) return write()
    if (!canGoBack()) return history.back()
    if (!closeTop()) navigationRef.goBack()
    // The screen may still be changing; what is left to go back to shows a moment later.
    setTimeout(write)
  }

  history.replaceState({ depth: 0 }, '')
  write()
  window.addEventListener('popstate', onBack)
  const unfollowState = navigationRef.addListener('state', write)
  const unfollowOpen = onOpenChange(write)
  return () => {
    window.removeEventListener('popstate', onBack)
    unfollowState()
    unfollowOpen()
  }
}
