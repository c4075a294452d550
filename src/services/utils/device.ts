import { Dimensions, Platform, StatusBar } from 'react-native'

import { deviceId } from '@/platform/deviceId'
import { screenHeight, screenWidth } from '@/platform/window'

export { screenHeight, screenWidth }

export const isIos = Platform.OS === 'ios'
/** The design has sizes for Android and iOS; browsers use those for iOS. */
export const isAndroid = Platform.OS === 'android'

const PLAIN_STATUS_BAR = 24

const findNotch = () => {
  // A taller status bar on Android indicates a camera cut-out.
  if (Platform.OS === 'android') return (StatusBar.currentHeight ?? 0) > PLAIN_STATUS_BAR
  if (!isIos) return false
  const screen = Dimensions.get('screen')
  return (
    screen.height / screen.width >= 2 || screenHeight >= 812 || screenWidth >= 812 || screen.height - screenHeight > 20
  )
}

export const hasNotch = findNotch()
export const isIPhoneX = hasNotch && isIos
export const hasLargeHeight = screenHeight > 800
export const StatusBarHeight = isIos ? (isIPhoneX ? 44 : 20) : (StatusBar.currentHeight ?? 0)

/** Device id for push notifications. */
export const uniqueDeviceId = deviceId
