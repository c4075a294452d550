import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import { Provider } from 'react-redux'

import { loadFonts } from '@/platform/fonts'
import { KeyboardHost } from '@/platform/keyboardScroll'
import { secondTapGuard } from '@/platform/secondTaps'
import { SheetHost } from '@/platform/sheet'
import { hideSplashSoon, keepSplash } from '@/platform/splash'
import { AuthProvider } from '@/services/contexts/AuthContext'
import { store } from '@/services/store/store'
import { AlertHost } from '@/ui/alerts/AlertHost'
import { CropperHost } from '@/ui/photos/CropperHost'
import { typeface } from '@/ui/theme/typeface'
import { ToastHost } from '@/ui/toasts/ToastHost'

import { ErrorBoundary } from './ErrorBoundary'
import { useNotification } from './pushHandlers'
import { RootNavigator } from './RootNavigator'
import { AppUpdateProvider } from './update/AppUpdateContext'
import { ForceUpdateOverlay } from './update/ForceUpdateOverlay'

// By default the browser reports hidden tabs as active.
enableScreens(true)
// Images without a label are decorative. Browsers would read out their URLs.
Object.assign(Image, { defaultProps: { accessibilityLabel: '' } })
keepSplash()
const fonts = loadFonts(typeface)

export const App = () => {
  const [hasFonts, setHasFonts] = useState(false)
  useNotification()
  useEffect(hideSplashSoon, [])
  useEffect(() => {
    // If the fonts fail to load, the system's typeface is used.
    fonts.catch(() => undefined).then(() => setHasFonts(true))
  }, [])
  if (!hasFonts) return null

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar barStyle="dark-content" />
        <GestureHandlerRootView {...secondTapGuard} style={styles.root}>
          {/* On phones sheets render here, outside the screen that opened them. */}
          <ErrorBoundary>
            <KeyboardHost>
              <SheetHost>
                <AuthProvider>
                  <AppUpdateProvider>
                    <RootNavigator />
                    <ForceUpdateOverlay />
                  </AppUpdateProvider>
                </AuthProvider>
              </SheetHost>
            </KeyboardHost>
          </ErrorBoundary>
          <CropperHost />
          <ToastHost />
          <AlertHost />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  )
}

const styles = StyleSheet.create({
  root: {
    flex: 1,
  },
})
