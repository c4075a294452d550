import { caches } from './caches'
import { store } from './store'

type Asked = { endpointName?: string; originalArgs?: unknown }
type Ask = { initiate: (args: unknown, options: object) => Parameters<typeof store.dispatch>[0] }

const others = new Set<() => Promise<unknown>>()

/** For what is kept of the services outside their caches. */
export const onRefetchAll = (ask: () => Promise<unknown>) => {
  others.add(ask)
  return () => void others.delete(ask)
}

/** Asks the services once more for all that is known of them. It ends when everybody has answered, well or not. */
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
