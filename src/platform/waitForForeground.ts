import { AppState } from 'react-native'

/** Resolves when the app is active: no lock screen and no other app above it. */
export const waitForForeground = () =>
  new Promise<void>(resolve => {
    if (AppState.currentState === 'active') return resolve()
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
