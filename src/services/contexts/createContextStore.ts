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
  /** What is known of the services. */
  let known = initial
  /** Changes that are on their way. They show on top of it, whatever loads meanwhile. */
  let sent: Action[] = []
  let running: Flag<More>[] = []
  let person = 0
  const listeners = new Set<() => void>()
  /** Counts what is asked for and what is changed, to tell which came first. */
  let moment = 0
  let changedAt = 0
  /** When the newest answer of each kind was asked for. */
  const loadedAt = new Map<string, number>()
  const newestLoads = new Map<string, () => Promise<unknown>>()

  const after = (before: State, actions: Action[]) => {
    let next = actions.reduce(reducer, before)
    for (const flag of Object.keys(flags) as Flag<More>[]) {
      const isRunning = running.includes(flag)
      if ((next[flag] === true) !== isRunning) next = reducer(next, flags[flag](isRunning))
    }
    return next
  }

  const dispatch = (...actions: Action[]) => {
    known = after(known, actions)
    const next = sent.length > 0 ? after(known, sent) : known
    if (next === state) return
    state = next
    listeners.forEach(listener => listener())
  }

  /**
   * Runs an operation with its loading flag on. What it `shows` is there at once, and goes when the operation has ended:
   * by then it has committed what came of it, or failed. Failures go on to the caller.
   */
  const run = async <Result>(
    operation: (commit: (...actions: Action[]) => void) => Promise<Result>,
    flag: Flag<More> = 'isLoading',
    shows: Action[] = [],
  ): Promise<Result> => {
    const asker = person
    running.push(flag)
    sent.push(...shows)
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
        sent = sent.filter(action => !shows.includes(action))
        dispatch()
      }
    }
  }

  /**
   * Reads what others change too. An answer from before a change, or one that a newer one has overtaken, would bring
   * back what is gone: then it asks once more. Records of one kind that are asked for apart have names of their own.
   */
  const loadQuietly = async <Reply>(
    ask: () => Promise<Reply>,
    keep: (reply: Reply) => Action,
    name?: string,
  ): Promise<Reply> => {
    const asker = person
    for (;;) {
      const askedAt = ++moment
      const reply = await ask()
      if (asker !== person) return reply
      const action = keep(reply)
      const kind = name ?? action.type
      if (askedAt < Math.max(changedAt, loadedAt.get(kind) ?? 0)) continue
      loadedAt.set(kind, askedAt)
      newestLoads.set(kind, () => load(ask, keep, name))
      dispatch(action)
      return reply
    }
  }

  const load: typeof loadQuietly = (ask, keep, name) => run(() => loadQuietly(ask, keep, name))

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
      sent = []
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
    refetchAll: () => Promise.allSettled([...newestLoads.values()].map(ask => ask())),
  }
}

export type ContextStore<
  State extends Flagged<More>,
  Action extends { type: string },
  More extends string = never,
> = ReturnType<typeof createContextStore<State, Action, More>>
