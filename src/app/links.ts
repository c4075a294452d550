import { getStateFromPath as readPath, type LinkingOptions } from '@react-navigation/native'

type Links = LinkingOptions<ReactNavigation.RootParamList>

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

export const links: Links = {
  prefixes: ['zovuroriz://'],
  config,
  getStateFromPath: stateOfPath,
}
