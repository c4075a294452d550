/** Removes an entry from the list, or appends it. */
export const toggled = <Entry>(list: Entry[], entry: Entry, idOf: (entry: Entry) => unknown = one => one) => {
  const others = list.filter(one => idOf(one) !== idOf(entry))
  return others.length < list.length ? others : [...list, entry]
}
