type Flag<More extends string> = 'isLoading' | More
type Flagged<More extends string> = { [Name in Flag<More>]?: boolean }

type Description<State, Action, More extends string> = {
  reducer: (state: State, action: Action) => State
  initial: State
  /** Loading flags with the action that switches each. Only the store dispatches these. */
  flags: Record<Flag<More>, (isRunning: boolean) => Action>
  /** Resets the state at sign-out. */
  clearing: Action
}

/**
 * The state behind a context. Operations read its current value instead of the last rendered one, and a loading flag
 * stays on until the last of several overlapping operations has ended.
 */
export const createContextStore = <
  State extends Flagged<More>,
  Action extends { type: string },
  More extends string = never,
>({
  reducer,
  initial,
  flags,
  clearing,
}: Description<State, Action, More>) => {
  let state = initial
  /** The state without optimistic updates. */
  let confirmed = initial
  /** Optimistic updates of running operations, applied on top of `confirmed`. */
  let pending: Action[] = []
  let running: Flag<More>[] = []
  let session = 0
  const listeners = new Set<() => void>()
  /** Orders requests and changes. */
  let sequence = 0
  let changedAt = 0
  /** Sequence number of the request behind the newest response of each kind. */
  const loadedAt = new Map<string, number>()
  const newestLoads = new Map<string, () => Promise<unknown>>()

  const apply = (before: State, actions: Action[]) => {
    let next = actions.reduce(reducer, before)
    for (const flag of Object.keys(flags) as Flag<More>[]) {
      const isRunning = running.includes(flag)
      if ((next[flag] === true) !== isRunning) next = reducer(next, flags[flag](isRunning))
    }
    return next
  }

  const dispatch = (...actions: Action[]) => {
    confirmed = apply(confirmed, actions)
    const next = pending.length > 0 ? apply(confirmed, pending) : confirmed
    if (next === state) return
    state = next
    listeners.forEach(listener => listener())
  }

  /**
   * Runs an operation with its loading flag on. `optimistic` actions apply at once and are removed when the operation
   * ends: by then it has committed its result or failed. Errors pass to the caller.
   */
  const run = async <Result>(
    operation: (commit: (...actions: Action[]) => void) => Promise<Result>,
    flag: Flag<More> = 'isLoading',
    optimistic: Action[] = [],
  ): Promise<Result> => {
    const startedIn = session
    running.push(flag)
    pending.push(...optimistic)
    dispatch()
    try {
      return await operation((...actions) => {
        if (startedIn !== session) return
        changedAt = ++sequence
        dispatch(...actions)
      })
    } finally {
      if (startedIn === session) {
        running.splice(running.indexOf(flag), 1)
        pending = pending.filter(action => !optimistic.includes(action))
        dispatch()
      }
    }
  }

  /**
   * Loads data that other users change too. A response that is older than a change or than a newer response is dropped
   * and the request repeated. `name` tells apart records that one action type stores, and orders requests of different
   * types that store the same record.
   */
  const loadQuietly = async <Reply>(
    request: () => Promise<Reply>,
    toAction: (reply: Reply) => Action,
    name?: string,
  ): Promise<Reply> => {
    const startedIn = session
    for (;;) {
      const requestedAt = ++sequence
      const reply = await request()
      if (startedIn !== session) return reply
      const action = toAction(reply)
      const kind = name ?? action.type
      if (requestedAt < Math.max(changedAt, loadedAt.get(kind) ?? 0)) continue
      loadedAt.set(kind, requestedAt)
      newestLoads.set(`${action.type} ${kind}`, () => load(request, toAction, name))
      dispatch(action)
      return reply
    }
  }

  const load: typeof loadQuietly = (request, toAction, name) => run(() => loadQuietly(request, toAction, name))

  return {
    read: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    dispatch,
    /** Resets the state at sign-out. Results of operations that are still running are dropped. */
    clear: () => {
      session += 1
      running = []
      pending = []
      newestLoads.clear()
      dispatch(clearing)
    },
    run,
    load,
    /** `load` without the loading flag. */
    loadQuietly,
    /** Registers a request for `refetchAll`; `load` does so by itself. */
    rememberLoad: (kind: string, request: () => Promise<unknown>) => void newestLoads.set(kind, request),
    /** Repeats the latest request of each kind and resolves when all have ended, successfully or not. */
    refetchAll: () => Promise.allSettled([...newestLoads.values()].map(request => request())),
  }
}

export type ContextStore<
  State extends Flagged<More>,
  Action extends { type: string },
  More extends string = never,
> = ReturnType<typeof createContextStore<State, Action, More>>
