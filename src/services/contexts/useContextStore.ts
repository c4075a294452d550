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
export const useContextStore = <State, Kept extends Store<State>>(create: () => Kept & Store<State>) => {
  const [store] = useState(create)
  const state = useSyncExternalStore(store.subscribe, store.read, store.read)
  const isLeft = isSignedOut(useAuthContext().auth)

  useEffect(() => {
    if (isLeft) store.clear()
  }, [isLeft, store])

  useEffect(() => onRefetchAll(store.refetchAll), [store])

  return [state, store] as const
}
