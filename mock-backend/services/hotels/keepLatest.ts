/** Adds an entry to an LRU map and evicts the oldest one over the limit. */
export const keepLatest = <Key, Value>(entries: Map<Key, Value>, key: Key, value: Value, most: number) => {
  entries.delete(key)
  entries.set(key, value)
  const [oldest] = entries.keys()
  if (entries.size > most && oldest !== undefined) entries.delete(oldest)
}
