// Sets up lazy loading, so it must come first. All of "expo" would enlarge the first page.
import 'expo/src/Expo.fx.web'

import { AppRegistry } from 'react-native'

import { blockSecondTaps } from '@/platform/browser/blockSecondTaps'
import { listenToControlKeys } from '@/platform/browser/controlKeys'
import { hideCoveredDialogs } from '@/platform/browser/coveredDialogs'

import { FirstScreen } from './FirstScreen'

const start = (root: React.ComponentType) => {
  AppRegistry.registerComponent('WenlowMobileApp', () => root)
  AppRegistry.runApplication('WenlowMobileApp', { rootTag: document.getElementById('root') })
}

listenToControlKeys()
blockSecondTaps()
hideCoveredDialogs()

// While developing, /gallery shows the kit's components beside each other; an export leaves this branch out.
if (__DEV__ && location.pathname.startsWith('/gallery')) {
  import('./gallery').then(({ Gallery }) => start(Gallery))
} else {
  start(FirstScreen)
}
