// Sets up lazy loading and the runtime, so it must come first.
import 'expo'

import { AppRegistry } from 'react-native'

import { App } from './App'
// A push can start the app without a screen, so its handlers are registered first.
import './pushHandlers'

// Expo's native projects register the component "main".
for (const name of ['WenlowMobileApp', 'main']) AppRegistry.registerComponent(name, () => App)
