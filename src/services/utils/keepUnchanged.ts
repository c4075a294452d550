type Json = Record<string, unknown>

/** Deep equality that stops at the first difference, since lists have thousands of records. */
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

/** Keeps the identity of unchanged entries wherever they move in the list, so that their rows don't re-render. */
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
