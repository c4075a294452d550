/** Puts an entry last into a map, and takes out the one that was put in longest ago once there are too many. */
export const keepLatest = <Key, Value>(entries: Map<Key, Value>, key: Key, value: Value, most: number) => {
  entries.delete(key)
  entries.set(key, value)
  const [oldest] = entries.keys()
  if (entries.size > most && oldest !== undefined) entries.delete(oldest)
}
