import { useEffect, useState, useSyncExternalStore } from 'react'

import { onRefetchAll } from '@/services/store/refetchAll'

import { isSignedOut, useAuthContext } from './AuthContext'

type Store<State> = {
  read: () => State
  subscribe: (listener: () => void) => () => void
  clear: () => void
  refetchAll: () => Promise<unknown>
}

/** Creates the store of a context, subscribes to it and clears it at sign-out. */
export const useContextStore = <State, Actual extends Store<State>>(create: () => Actual & Store<State>) => {
  const [store] = useState(create)
  const state = useSyncExternalStore(store.subscribe, store.read, store.read)
  const hasSignedOut = isSignedOut(useAuthContext().auth)

  useEffect(() => {
    if (hasSignedOut) store.clear()
  }, [hasSignedOut, store])

  useEffect(() => onRefetchAll(store.refetchAll), [store])

  return [state, store] as const
}
