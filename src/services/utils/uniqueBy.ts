/** Pages of a changing list repeat entries, and a list can't render two rows with one key. The latest copy is kept. */
export const uniqueBy = <Entry>(entries: Entry[], idOf: (entry: Entry) => unknown): Entry[] => [
  ...new Map(entries.map(entry => [idOf(entry), entry])).values(),
]
