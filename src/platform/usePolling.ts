import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

const QUIET_MS = 60_000

/** Calls back now and then while people have the screen before them: no push tells of everything that others change. */
export const usePolling = (onNews: () => void, pause = QUIET_MS) => {
  const isFocused = useIsFocused()
  const look = useEffectEvent(() => {
    if (isFocused && AppState.currentState === 'active') onNews()
  })
  useEffect(() => {
    const timer = setInterval(() => look(), pause)
    return () => clearInterval(timer)
  }, [pause])
}
