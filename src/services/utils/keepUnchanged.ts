type Json = Record<string, unknown>

/** Compares two values of a reply. Thousands of records pass here at once, so it stops at the first difference. */
export const isSame = (a: unknown, b: unknown): boolean => {
  if (a === b) return true
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false
  let fields = 0
  for (const name in a) {
    if (!isSame((a as Json)[name], (b as Json)[name])) return false
    fields += 1
  }
  return fields === Object.keys(b).length
}

/**
 * The new list, in which every entry that says the same as before is still the very same object, wherever it stands
 * now. Rows that are drawn from it then stay as they are when a list is sorted, filtered or loaded again.
 */
export const keepUnchanged = <Entry extends object>(
  before: Entry[] | undefined,
  after: Entry[],
  idOf: (entry: Entry) => unknown,
): Entry[] => {
  if (!before?.length) return after
  const known = new Map(before.map(entry => [idOf(entry), entry]))
  return after.map(entry => {
    const old = known.get(idOf(entry))
    return old && isSame(old, entry) ? old : entry
  })
}
