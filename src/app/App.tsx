import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import { Provider } from 'react-redux'

import { SheetHost } from '@/platform/sheet'
import { AuthProvider } from '@/services/contexts/AuthContext'
import { store } from '@/services/store/store'
import { AlertHost } from '@/ui/alerts/AlertHost'
import { ToastHost } from '@/ui/toasts/ToastHost'

import { RootNavigator } from './RootNavigator'

// Without it the browser counts hidden tabs as visible.
enableScreens(true)

export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.root}>
        <SheetHost>
          <AuthProvider>
            <RootNavigator />
          </AuthProvider>
        </SheetHost>
        <ToastHost />
        <AlertHost />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </Provider>
)

const styles = StyleSheet.create({
  root: {
    flex: 1,
  },
})
