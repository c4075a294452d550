import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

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
    return old ? (copyWithStructuralSharing(old, entry) as Entry) : entry
  })
}
