import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { use } from 'react'
import { StatusBar } from 'react-native'

const Light = () => <StatusBar barStyle="light-content" />
const LightInView = () => useIsFocused() && <Light />

/**
 * Light status bar icons above a dark background: while the surrounding screen is focused, or while mounted outside of
 * any screen.
 */
export const LightStatusBar = () => (use(NavigationContext) ? <LightInView /> : <Light />)
