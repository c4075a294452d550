import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

// The native side numbers the ways in which a screen can be locked.
const ANY = 1
const PORTRAIT = 3

type NativeOrientation = { lockAsync: (way: number) => Promise<void> }

const OrientationModule =
  Platform.OS === 'android' ? requireOptionalNativeModule<NativeOrientation>('ExpoScreenOrientation') : null

const allow = (way: number) => {
  OrientationModule?.lockAsync(way).catch(() => {
    // The screen stays as it is.
  })
}

/** The app runs in portrait; photos that fill the screen may turn with an Android device. */
export const Orientation = {
  lockToPortrait: () => allow(PORTRAIT),
  unlockAllOrientations: () => allow(ANY),
}

export default Orientation
