import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

// The native module's numbers for orientation locks.
const ANY = 1
const PORTRAIT = 3

type NativeOrientation = { lockAsync: (way: number) => Promise<void> }

const OrientationModule =
  Platform.OS === 'android' ? requireOptionalNativeModule<NativeOrientation>('ExpoScreenOrientation') : null

const allow = (way: number) => {
  OrientationModule?.lockAsync(way).catch(() => {
    // The current orientation stays.
  })
}

/** Portrait only, except that full-screen photos may rotate on Android. */
export const Orientation = {
  lockToPortrait: () => allow(PORTRAIT),
  unlockAllOrientations: () => allow(ANY),
}

export default Orientation
