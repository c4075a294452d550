/** Deterministic pseudo-random numbers from 0 to below 1. */
export const seeded = (seed: number) => {
  let state = seed >>> 0
  return () => {
    state = (state + 0x6d2b79f5) >>> 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

/**
 * The type demands at least one item. With three items, 0.5 selects index 1, since 1.5 is rounded
 * down.
 */
export const pick = <Item>(random: () => number, items: readonly [Item, ...Item[]]): Item =>
  items[Math.floor(random() * items.length)] ?? items[0]

/** Hash of a text as a seed. */
export const seedOf = (text: string) => {
  let hash = 0x811c9dc5
  // `Math.imul` keeps the product within 32 bits, where plain multiplication would lose the low
  // digits.
  for (const letter of text) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 0x01000193)
  return hash >>> 0
}
