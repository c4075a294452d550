// Sets up lazy loading and the runtime, so it must come first.
import 'expo'

import { Appearance, AppRegistry } from 'react-native'

import { App } from './App'
// A push can start the app without a screen, so its handlers are registered first.
import './pushHandlers'

// The app has no dark mode; by default Android would render native fields and menus dark.
Appearance.setColorScheme('light')

// Expo's native projects register the component "main".
for (const name of ['WenlowMobileApp', 'main']) AppRegistry.registerComponent(name, () => App)
