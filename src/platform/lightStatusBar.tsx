import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { use } from 'react'
import { StatusBar } from 'react-native'

const Light = () => <StatusBar barStyle="light-content" />
const LightInView = () => useIsFocused() && <Light />

/**
 * Draws the clock and its neighbours light, for something dark that lies below them: while its screen is in view, and
 * for as long as it is there where it stands outside every screen.
 */
export const LightStatusBar = () => (use(NavigationContext) ? <LightInView /> : <Light />)
