import { AppState } from 'react-native'

/** Resolves once people have the app before them, with no lock screen and no other app over it. */
export const waitForForeground = () =>
  new Promise<void>(resolve => {
    if (AppState.currentState === 'active') return resolve()
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
