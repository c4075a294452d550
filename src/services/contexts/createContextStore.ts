type Description<State, Action> = {
  reducer: (state: State, action: Action) => State
  initial: State
  /** The action that brings the loading flag in line, if it is not. */
  setLoading: (state: State, isRunning: boolean) => Action | undefined
}

/**
 * The state behind a context. Operations read its newest value at any time, not only the one of the last drawing, and
 * the loading flag stays on until the last of several overlapping operations has ended.
 */
export const createContextStore = <State, Action>({ reducer, initial, setLoading }: Description<State, Action>) => {
  let state = initial
  let running = 0
  let person = 0
  const listeners = new Set<() => void>()

  const dispatch = (...actions: Action[]) => {
    let next = actions.reduce(reducer, state)
    const flag = setLoading(next, running > 0)
    if (flag) next = reducer(next, flag)
    if (next === state) return
    state = next
    listeners.forEach(listener => listener())
  }

  return {
    read: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    dispatch,
    /** At sign-out. What is still on its way belongs to the person who has left, and must not reach the next one. */
    clear: (action: Action) => {
      person += 1
      running = 0
      dispatch(action)
    },
    /** Runs an operation with the loading flag on. Failures go on to the caller. */
    run: async <Result>(operation: (commit: (action: Action) => void) => Promise<Result>): Promise<Result> => {
      const asker = person
      running += 1
      dispatch()
      try {
        return await operation(action => {
          if (asker === person) dispatch(action)
        })
      } finally {
        if (asker === person) {
          running -= 1
          dispatch()
        }
      }
    },
  }
}

export type ContextStore<State, Action> = ReturnType<typeof createContextStore<State, Action>>
