import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react'

import { useAuthContext } from './AuthContext'
import type { ExploreState } from './exploreReducer'
import { createExploreStore } from './exploreStore'

type Explore = ExploreState & ReturnType<typeof createExploreStore>['operations']

export const ExploreContext = createContext<Explore | null>(null)

/** Keeps the hotels that the stays screens share. */
export const ExploreProvider = ({ children }: { children: ReactNode }) => {
  const [{ operations, getState, subscribe, clear }] = useState(createExploreStore)
  const state = useSyncExternalStore(subscribe, getState, getState)
  const { isSignIn, isSignOut, isLoading } = useAuthContext().auth
  const isSignedOut = !isSignIn && isSignOut && !isLoading

  useEffect(() => {
    if (isSignedOut) clear()
  }, [isSignedOut, clear])

  return <ExploreContext value={{ ...state, ...operations }}>{children}</ExploreContext>
}

export const useExploreContext = () => {
  const context = useContext(ExploreContext)
  if (!context) throw new Error('useexploreContext has to be used within ExploreProvider')
  return context
}
