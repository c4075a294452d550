/** Validates a received value and fills its gaps; undefined if it can't be used. */
export type Reader<Value> = (received: unknown) => Value | undefined

type Always<Value> = { [Name in keyof Value]-?: Value[Name] extends object ? Name : never }[keyof Value]

/**
 * Shape of a record: its required fields, and its lists and nested records, which default to empty ones. A "?" after
 * the name marks optional parts. Texts and numbers are listed only if the app computes with them.
 */
export type Shape<Value> =
  | Reader<Value>
  | ([Value] extends [readonly (infer Entry)[]]
      ? [Shape<Entry>]
      : { [Name in Always<Value>]: Shape<Value[Name]> } & {
          [Name in Exclude<keyof Value, Always<Value>>]?: Reader<Value[Name]>
        } & { [Name in keyof Value & string as `${Name}?`]?: Shape<NonNullable<Value[Name]>> })

/** A text or number without which the record is dropped. */
export const required = ((received: unknown) =>
  typeof received === 'number' || (typeof received === 'string' && received) ? received : undefined) as Reader<never>

export const text: Reader<string> = received => (typeof received === 'string' ? received : '')

export const trimmedText: Reader<string> = received => text(received)?.trim()

export const amount: Reader<number> = received => (typeof received === 'number' ? received : 0)

const isRecord = (received: unknown): received is Record<string, unknown> =>
  typeof received === 'object' && received !== null && !Array.isArray(received)

/** Drops invalid entries. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  received =>
    Array.isArray(received) ? received.map(read).filter(entry => entry !== undefined) : undefined

const readEmpty = <Value>(read: Reader<Value>) => read([]) ?? read({})

/** An absent response (null or an empty body) is read like an absent part: as an empty list or record. */
export const readResponse = <Value>(read: Reader<Value>, received: unknown) =>
  read(received) ?? (received === undefined || received === null || received === '' ? readEmpty(read) : undefined)

const readerOf = (shape: unknown): Reader<unknown> => {
  if (typeof shape === 'function') return shape as Reader<unknown>
  if (Array.isArray(shape)) return listOf(readerOf(shape[0]))
  const parts = Object.entries(shape as object).map(([key, inner]) => {
    const name = key.replace('?', '')
    return { name, read: readerOf(inner), mayBeAbsent: name !== key }
  })
  return received => {
    if (!isRecord(received)) return undefined
    for (const { name, read, mayBeAbsent } of parts) {
      const given = received[name]
      const whole = mayBeAbsent ? (given ?? undefined) && read(given) : (read(given) ?? readEmpty(read))
      if (whole === undefined && !mayBeAbsent) return undefined
      // The response isn't shared yet, so it can be changed in place.
      if (whole !== given) received[name] = whole
    }
    return received
  }
}

export const reader = readerOf as <Value>(shape: Shape<Value>) => Reader<Value>

/** Reads a union discriminated by the field `key`. Records of unknown kinds are dropped. */
export const kindsOf =
  <Value extends object>() =>
  <Key extends keyof Value & string>(
    key: Key,
    shapes: { [Kind in Value[Key] & string]: Shape<Extract<Value, Record<Key, Kind>>> },
  ): Reader<Value> => {
    const readers = new Map(Object.entries(shapes).map(([kind, shape]) => [kind, readerOf(shape)]))
    return received =>
      (isRecord(received) ? readers.get(String(received[key]))?.(received) : undefined) as Value | undefined
  }
