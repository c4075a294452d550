import { Appearance, AppRegistry } from 'react-native'

import { App } from './App'
// A push can start the app without any screen, and what answers it must be there then.
import './pushHandlers'

// The app has one look. Android would draw fields and menus for dark phones otherwise.
Appearance.setColorScheme('light')

// Expo's native projects start "main".
for (const name of ['WenlowMobileApp', 'main']) AppRegistry.registerComponent(name, () => App)
