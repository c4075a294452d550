import {
  CommonActions,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
  getStateFromPath as readPath,
} from '@react-navigation/native'

import { navigationRef, returning } from '@/platform/navigation'
import { closeAllOverlays } from '@/platform/overlayStack'

type Links = LinkingOptions<ReactNavigation.RootParamList>
type State = PartialState<NavigationState>

const config: Links['config'] = {
  // A linked profile opens above the tabs, so that Back works.
  initialRouteName: 'TabNavigator',
  screens: {
    TabNavigator: {
      screens: {
        Home: 'home',
        ExploreThemes: 'explore',
        Circles: 'circles/:v?/:circleId?',
        Trips: 'trips',
        Alerts: 'alerts/:v?',
        Menu: 'menu',
      },
    },
    MenuStack: { screens: { ProfileOverviewScreen: 'profile/:profileId' } },
  },
}

/**
 * Navigation state of a deep link, or undefined for unknown paths. Ignores the first segment's case, and any query,
 * which could inject texts into the app's messages.
 */
export const stateOfPath = (path: string) =>
  readPath(
    path.replace(/[?#].*$/s, '').replace(/^\/*[^/]+/, word => word.toLowerCase()),
    config,
  )

const paramsOf = (route: State['routes'][number]): object | undefined => {
  const inner = route.state?.routes.at(-1)
  return inner ? { screen: inner.name, params: paramsOf(inner as State['routes'][number]) } : route.params
}

const actionOf = (state: State) => {
  const route = state.routes.at(-1)
  // A screen that is on the stack already gets the link's parameters.
  return route && CommonActions.navigate(route.name, returning(paramsOf(route)), { pop: true })
}

export const openLink = (path: string) => {
  const state = stateOfPath(path)
  const action = state && actionOf(state)
  if (!action) return
  // On phones an open sheet would cover the linked screen.
  closeAllOverlays()
  navigationRef.dispatch(action)
}

/** Linking options of phones. */
export const links: Links = {
  prefixes: ['zovuroriz://'],
  // Redirects of the hosted sign-in page and of a bank's page are handled by their clients.
  filter: link => !/[?&](state|redirectResult|payload|MD)=/.test(link),
  config,
  getStateFromPath: stateOfPath,
}
