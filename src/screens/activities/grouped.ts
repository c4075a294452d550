/** Groups in order of first occurrence. */
export const grouped = <Entry, Key>(entries: Entry[] | undefined, keyOf: (entry: Entry) => Key) => {
  const groups = new Map<Key, Entry[]>()
  for (const entry of entries ?? []) groups.set(keyOf(entry), [...(groups.get(keyOf(entry)) ?? []), entry])
  return [...groups]
}
