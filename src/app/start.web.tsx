import { AppRegistry } from 'react-native'

import { askAfresh } from '@/platform/askAfresh'
import { listenToControlKeys } from '@/platform/controlKeys'
import { hideCoveredDialogs } from '@/platform/coveredDialogs'
import { shieldFreshControls } from '@/platform/pressShield'

import { FirstScreen } from './FirstScreen'

const start = (root: React.ComponentType) => {
  AppRegistry.registerComponent('WenlowMobileApp', () => root)
  AppRegistry.runApplication('WenlowMobileApp', { rootTag: document.getElementById('root') })
}

askAfresh()
listenToControlKeys()
shieldFreshControls()
hideCoveredDialogs()

// While developing, /gallery shows the kit's components beside each other; an export leaves this branch out.
if (__DEV__ && location.pathname.startsWith('/gallery')) {
  import('./gallery').then(({ Gallery }) => start(Gallery))
} else {
  start(FirstScreen)
}
