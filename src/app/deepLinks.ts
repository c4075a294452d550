import {
  CommonActions,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
  getStateFromPath as readPath,
} from '@react-navigation/native'

import { navigationRef, returning } from '@/platform/navigation'

type Links = LinkingOptions<ReactNavigation.RootParamList>
type State = PartialState<NavigationState>

const config: Links['config'] = {
  // Under a linked profile stand the tabs, so that Back leads somewhere.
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

/** The screens that a link of this app leads to, or nothing for any other path. The first word's case doesn't count. */
export const stateOfPath = (path: string) =>
  readPath(
    path.replace(/^\/*[^/?#]+/, word => word.toLowerCase()),
    config,
  )

const paramsOf = (route: State['routes'][number]): object | undefined => {
  const inner = route.state?.routes.at(-1)
  return inner ? { screen: inner.name, params: paramsOf(inner as State['routes'][number]) } : route.params
}

const actionOf = (state: State) => {
  const route = state.routes.at(-1)
  // What already stands on the stack comes back with the link's parameters.
  return route && CommonActions.navigate(route.name, returning(paramsOf(route)), { pop: true })
}

/** Opens the screen behind a link of this app while the app runs. */
export const openLink = (path: string) => {
  const state = stateOfPath(path)
  const action = state && actionOf(state)
  if (action) navigationRef.dispatch(action)
}

/** How phones open links that come from outside the app. */
export const links: Links = {
  prefixes: ['zovuroriz://'],
  // A hosted sign-in page returns by such a link too, and so does a bank's page with what became of its check. The
  // clients that opened the page take these.
  filter: link => !/[?&](state|redirectResult|payload|MD)=/.test(link),
  config,
  getStateFromPath: stateOfPath,
  getActionFromState: state => actionOf(state as State),
}
