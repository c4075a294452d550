import { AppState } from 'react-native'

import { createSignal } from './createSignal'

const pushes = createSignal()

/** Call it when a push reports a change by another user. */
export const emitRefreshSignal = pushes.emit

export const subscribeToPushes = pushes.subscribe

/** Calls back on a push and on each return to the app, for as long as the app runs. */
export const onEachRefreshSignal = (listener: () => void) => {
  pushes.subscribe(listener)
  AppState.addEventListener('change', state => {
    if (state === 'active') listener()
  })
}
