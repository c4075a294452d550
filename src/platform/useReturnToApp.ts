import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

/** Calls back each time somebody returns to the app: from another app, or to this page of the browser. */
export const useReturnToApp = (onReturn: () => void) => {
  const returned = useEffectEvent(onReturn)
  useEffect(() => {
    let last = AppState.currentState
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && (last === 'background' || last === 'inactive')) returned()
      last = state
    })
    return () => subscription.remove()
  }, [])
}
