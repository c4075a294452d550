import { useEffect, useEffectEvent } from 'react'

import { useReturnToApp } from './useReturnToApp'

const followers = new Set<() => void>()

/** To be called when a push tells that others have changed something. */
export const emitRefreshSignal = () => followers.forEach(follow => follow())

/** Calls back when what is in view may be out of date: on a push, and whenever somebody returns to the app. */
export const useRefreshSignal = (onNews: (isPush: boolean) => void) => {
  useReturnToApp(() => onNews(false))
  const told = useEffectEvent(onNews)
  useEffect(() => {
    const follow = () => told(true)
    followers.add(follow)
    return () => void followers.delete(follow)
  }, [])
}
