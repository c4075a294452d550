import { caches } from './caches'
import { store } from './store'

type CachedQuery = { endpointName?: string; originalArgs?: unknown }
type Endpoint = { initiate: (args: unknown, options: object) => Parameters<typeof store.dispatch>[0] }

const others = new Set<() => Promise<unknown>>()

/** Registers data that is kept outside the query caches. */
export const onRefetchAll = (refetch: () => Promise<unknown>) => {
  others.add(refetch)
  return () => void others.delete(refetch)
}

/** Refetches all data in use. Resolves when all requests have ended, successfully or not. */
export const refetchAll = () => {
  const state = store.getState()
  const queries = caches.flatMap(({ reducerPath, endpoints }) =>
    Object.values(state[reducerPath].queries as Record<string, CachedQuery>).map(
      ({ endpointName = '', originalArgs }) => {
        const endpoint = (endpoints as unknown as Record<string, Endpoint>)[endpointName]
        return endpoint && store.dispatch(endpoint.initiate(originalArgs, { forceRefetch: true, subscribe: false }))
      },
    ),
  )
  return Promise.all([...queries, ...[...others].map(refetch => refetch())])
}
