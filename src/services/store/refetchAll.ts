import { caches } from './caches'
import { store } from './store'

type Asked = { endpointName?: string; originalArgs?: unknown }
type Ask = { initiate: (args: unknown, options: object) => Parameters<typeof store.dispatch>[0] }

const others = new Set<() => Promise<unknown>>()

/** Registers data that is kept outside the query caches. */
export const onRefetchAll = (ask: () => Promise<unknown>) => {
  others.add(ask)
  return () => void others.delete(ask)
}

/** Refetches all data in use. Resolves when all requests have ended, successfully or not. */
export const refetchAll = () => {
  const state = store.getState()
  const queries = caches.flatMap(({ reducerPath, endpoints }) =>
    Object.values(state[reducerPath].queries as Record<string, Asked>).map(({ endpointName = '', originalArgs }) => {
      const endpoint = (endpoints as unknown as Record<string, Ask>)[endpointName]
      return endpoint && store.dispatch(endpoint.initiate(originalArgs, { forceRefetch: true, subscribe: false }))
    }),
  )
  return Promise.all([...queries, ...[...others].map(ask => ask())])
}
