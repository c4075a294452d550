import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

/** Calls back when the app returns to the foreground, or the browser tab becomes visible. */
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
