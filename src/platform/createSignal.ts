/** Notifies subscribers without a payload. `subscribe` returns an unsubscribe function. */
export const createSignal = () => {
  const listeners = new Set<() => void>()
  return {
    emit: () => listeners.forEach(listener => listener()),
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
