import { Platform } from 'react-native'

// Loaded on demand: only Android needs it, and a build without its native part throws on import.
const allow = (lock: 'ALL' | 'PORTRAIT_UP') => {
  if (Platform.OS !== 'android') return
  import('expo-screen-orientation')
    .then(({ lockAsync, OrientationLock }) => lockAsync(OrientationLock[lock]))
    .catch(() => undefined)
}

/** Portrait only, except that full-screen photos may rotate on Android. */
export const Orientation = {
  lockToPortrait: () => allow('PORTRAIT_UP'),
  unlockAllOrientations: () => allow('ALL'),
}

export default Orientation
