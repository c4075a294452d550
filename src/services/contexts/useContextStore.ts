import { useEffect, useState, useSyncExternalStore } from 'react'

import { onRefetchAll } from '@/services/store/refetchAll'

import { isSignedOut, useAuthContext } from './AuthContext'

type Store<State> = {
  read: () => State
  subscribe: (listener: () => void) => () => void
  clear: () => void
  refetchAll: () => Promise<unknown>
}

/** Keeps the store of a context and draws its state. It forgets everything when the person signs out. */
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
