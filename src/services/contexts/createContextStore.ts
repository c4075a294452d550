/** Every such state has the flag `isLoading`, and perhaps more. */
type Flag<More extends string> = 'isLoading' | More
type Flagged<More extends string> = { [Name in Flag<More>]?: boolean }

type Description<State, Action, More extends string> = {
  reducer: (state: State, action: Action) => State
  initial: State
  /** The loading flags, each with the action that turns it on or off. */
  flags: Record<Flag<More>, (isRunning: boolean) => Action>
  /** The action that forgets everything. */
  clearing: Action
}

/**
 * The state behind a context. Operations read its newest value at any time, not only the one of the last drawing, and
 * a loading flag stays on until the last of several overlapping operations has ended.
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
  /** The flag of each operation that runs. */
  let running: Flag<More>[] = []
  let person = 0
  const listeners = new Set<() => void>()
  /** Counts what is asked for and what is changed, to tell which came first. */
  let moment = 0
  let changedAt = 0
  /** When the newest answer of each kind was asked for. */
  const loadedAt = new Map<string, number>()
  const newestLoads = new Map<string, () => Promise<unknown>>()

  const dispatch = (...actions: Action[]) => {
    let next = actions.reduce(reducer, state)
    for (const flag of Object.keys(flags) as Flag<More>[]) {
      const isRunning = running.includes(flag)
      if ((next[flag] === true) !== isRunning) next = reducer(next, flags[flag](isRunning))
    }
    if (next === state) return
    state = next
    listeners.forEach(listener => listener())
  }

  /** Runs an operation with its loading flag on. Failures go on to the caller. */
  const run = async <Result>(
    operation: (commit: (...actions: Action[]) => void) => Promise<Result>,
    flag: Flag<More> = 'isLoading',
  ): Promise<Result> => {
    const asker = person
    running.push(flag)
    dispatch()
    try {
      return await operation((...actions) => {
        if (asker !== person) return
        changedAt = ++moment
        dispatch(...actions)
      })
    } finally {
      if (asker === person) {
        running.splice(running.indexOf(flag), 1)
        dispatch()
      }
    }
  }

  /**
   * Reads what others change too. An answer from before a change, or one that a newer one has overtaken, would bring
   * back what is gone: then it asks once more.
   */
  const loadQuietly = async <Reply>(ask: () => Promise<Reply>, keep: (reply: Reply) => Action): Promise<Reply> => {
    const asker = person
    for (;;) {
      const askedAt = ++moment
      const reply = await ask()
      if (asker !== person) return reply
      const action = keep(reply)
      if (askedAt < Math.max(changedAt, loadedAt.get(action.type) ?? 0)) continue
      loadedAt.set(action.type, askedAt)
      newestLoads.set(action.type, () => load(ask, keep))
      dispatch(action)
      return reply
    }
  }

  const load: typeof loadQuietly = (ask, keep) => run(() => loadQuietly(ask, keep))

  return {
    read: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    dispatch,
    /** At sign-out. What is still on its way belongs to the person who has left, and must not reach the next one. */
    clear: () => {
      person += 1
      running = []
      newestLoads.clear()
      dispatch(clearing)
    },
    run,
    load,
    /** The same without the loading flag. */
    loadQuietly,
    /** Names how something of a kind was asked for last. `load` does so by itself. */
    rememberLoad: (kind: string, ask: () => Promise<unknown>) => void newestLoads.set(kind, ask),
    /** Ends when everybody has answered, well or not. */
    askAnew: () => Promise.allSettled([...newestLoads.values()].map(ask => ask())),
  }
}

export type ContextStore<
  State extends Flagged<More>,
  Action extends { type: string },
  More extends string = never,
> = ReturnType<typeof createContextStore<State, Action, More>>
