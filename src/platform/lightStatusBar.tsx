import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { use, useEffect, useSyncExternalStore } from 'react'
import { Platform, StatusBar } from 'react-native'

import { createSignal } from './createSignal'

let lightBars = 0
const { emit, subscribe } = createSignal()

const Light = () => {
  useEffect(() => {
    lightBars++
    emit()
    return () => {
      lightBars--
      emit()
    }
  }, [])
  return <StatusBar barStyle="light-content" />
}
const LightInView = () => useIsFocused() && <Light />

/**
 * Light status bar icons above a dark background: while the surrounding screen is focused, or while mounted outside of
 * any screen.
 */
export const LightStatusBar = () => (use(NavigationContext) ? <LightInView /> : <Light />)

const statusBarStyle = () => {
  if (Platform.OS !== 'ios') return undefined
  return lightBars ? 'light' : 'dark'
}

/**
 * Style for the root stack's screens, from which iOS takes it; there `<StatusBar>` has no effect. Undefined on Android,
 * where a screen's style would override `<StatusBar>`.
 */
export const useStatusBarStyle = () => useSyncExternalStore(subscribe, statusBarStyle)
