import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

const SHOWN_MS = 3000

/** Keeps the system's splash picture over what isn't ready yet. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => undefined)

/** Takes the splash picture away after a moment. Call the result to leave it to somebody else. */
export const hideSplashSoon = () => {
  const timer = setTimeout(() => void hideAsync(), SHOWN_MS)
  return () => clearTimeout(timer)
}
