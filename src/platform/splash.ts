import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

const SHOWN_MS = 3000

export const keepSplash = () => void preventAutoHideAsync().catch(() => undefined)

/** Hides the splash screen after a delay. Returns a cancel function. */
export const hideSplashSoon = () => {
  const timer = setTimeout(() => void hideAsync(), SHOWN_MS)
  return () => clearTimeout(timer)
}
