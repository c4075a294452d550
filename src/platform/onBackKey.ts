import { BackHandler } from 'react-native'

/**
 * Calls `handle` when Android's back key is pressed, the newest listener first. It returns true if it has used the
 * press. Returns a function that removes the listener.
 */
export const onBackKey = (handle: () => boolean) => {
  // React Native adds the same function only once, so each listener needs its own.
  const listener = BackHandler.addEventListener('hardwareBackPress', () => handle())
  return () => listener.remove()
}
