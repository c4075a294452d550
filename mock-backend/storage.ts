import { AsyncLocalStorage } from 'node:async_hooks'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { appendFile, rename, rm, truncate, writeFile } from 'node:fs/promises'

import type { Database } from './frame'
import { StartFailure } from './startFailure'

type Collection = Record<string, unknown>

export interface Storage {
  db: Database
  /** True when nothing has been saved yet, so that sample data is wanted. */
  isNew: boolean
  /**
   * Handles one request. Its saves look only at the records that it has looked up, so none may be kept from one request
   * to the next. One that only reads is saved too when it has added or removed a record on the way.
   */
  handle: (request: () => Promise<void>, onlyReads?: boolean) => Promise<void>
  /** Resolves when the request's changes are on disk. Those that can't be written are undone, and it fails. */
  save: () => Promise<void>
  /** Acts once the request's changes are on disk, and not at all when they are undone. */
  whenSaved: (act: () => void) => void
  /** Empties all collections, which stay the same objects. */
  clear: () => void
}

/** Records as texts, by the names of their collections and by their ids. */
type Texts = Map<string, Map<string, string>>

/** Stands for a record that was deleted. */
const GONE = 'null'

const merge = (all: Texts, changed: Texts) => {
  for (const [name, records] of changed) {
    const known = all.get(name)
    if (known) for (const [id, text] of records) known.set(id, text)
    else all.set(name, new Map(records))
  }
}

// Without a prototype, an id such as "constructor" that comes from a request finds nothing.
const emptyCollection = (): Collection => Object.create(null)

const isMap = (value: unknown): value is Collection =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const hasOnlyMaps = (value: Collection): value is Record<string, Collection> => Object.values(value).every(isMap)

const change = (collection: Collection, records: Collection) => {
  for (const [id, record] of Object.entries(records)) {
    if (record === null) delete collection[id]
    else collection[id] = record
  }
}

const readChanges = (line: string) => {
  const changes: unknown = JSON.parse(line)
  if (!isMap(changes) || !hasOnlyMaps(changes)) throw new Error('These are no collections.')
  return Object.entries(changes)
}

/**
 * Reads a data file. Its first line holds all collections, and each further one the records that a save has changed.
 * The last line may be cut off: nobody has been told yet that it was saved.
 */
const readDataFile = (file: string) => {
  const collections: Record<string, Collection> = {}
  const lines = readFileSync(file, 'utf8').split('\n')
  const firstSize = Buffer.byteLength(lines[0] ?? '')
  for (const [index, line] of lines.entries()) {
    try {
      for (const [name, records] of readChanges(line)) change((collections[name] ??= emptyCollection()), records)
    } catch {
      if (index > 0 && index === lines.length - 1) return { collections, firstSize, isCutOff: true }
      throw new StartFailure(
        `The data file ${file} is damaged. "npm start -- --fresh" begins anew with the sample data.`,
      )
    }
  }
  return { collections, firstSize, isCutOff: false }
}

export const readCollections = (file: string) => readDataFile(file).collections

const toLine = (texts: Texts) => {
  const collections = Array.from(texts, ([name, records]) => {
    const entries = Array.from(records, ([id, text]) => `${JSON.stringify(id)}:${text}`)
    return `${JSON.stringify(name)}:{${entries.join()}}`
  })
  return `{${collections.join()}}`
}

/** The file is written anew when the changes in it outgrow this and all records. */
const MOST_CHANGES = 1_000_000

/**
 * Keeps all collections in memory and in one file, to which each save adds what has changed. Whoever kills the process
 * in the middle of a write finds everything that was confirmed.
 */
export const openStorage = (file: string, fresh = false): Storage => {
  const kept = fresh || !existsSync(file) ? undefined : readDataFile(file)
  const collections = kept?.collections ?? {}
  const proxies: Record<string, Collection> = {}

  const onDisk: Texts = new Map()
  for (const [name, records] of Object.entries(collections)) {
    onDisk.set(name, new Map(Object.entries(records).map(([id, record]) => [id, JSON.stringify(record)])))
  }
  const textOnDisk = (name: string, id: string) => onDisk.get(name)?.get(id) ?? GONE
  /** What writes under way say of records: somebody may have changed them back by now. */
  const underWay: Texts = new Map()
  const isSaved = (name: string, id: string, text: string) =>
    text === textOnDisk(name, id) && (underWay.get(name)?.get(id) ?? text) === text

  type Groups = Map<unknown, string[]>
  /** Ids by what their records share, until one of the collection comes, goes or is replaced. */
  const groups = new Map<string, Map<unknown, Groups>>()

  const groupsOf = <T>(name: string, keyOf: (record: T) => unknown) => {
    const ofCollection = groups.get(name) ?? new Map<unknown, Groups>()
    const known = ofCollection.get(keyOf)
    if (known) return known
    const found: Groups = new Map()
    for (const [id, record] of Object.entries(collections[name] ?? {})) {
      const key = keyOf(record as T)
      const group = found.get(key)
      if (group) group.push(id)
      else found.set(key, [id])
    }
    groups.set(name, ofCollection.set(keyOf, found))
    return found
  }

  const undo = (name: string, id: string) => {
    groups.delete(name)
    const records = (collections[name] ??= emptyCollection())
    const text = textOnDisk(name, id)
    underWay.get(name)?.delete(id)
    if (text === GONE) delete records[id]
    else records[id] = JSON.parse(text)
  }

  const newRequest = () => ({
    touched: new Map<string, Set<string>>(),
    hasWritten: false,
    afterwards: [] as (() => void)[],
  })
  const requests = new AsyncLocalStorage<ReturnType<typeof newRequest>>()
  const outsideOfRequests = newRequest()
  const current = () => requests.getStore() ?? outsideOfRequests

  const touch = (name: string, id: string | symbol, isWritten = false) => {
    if (typeof id === 'symbol') return
    const request = current()
    if (isWritten) {
      request.hasWritten = true
      groups.delete(name)
    }
    const ids = request.touched.get(name)
    if (ids) ids.add(id)
    else request.touched.set(name, new Set([id]))
  }

  // Records are changed in place, so each one that somebody has looked at may differ from what is on disk.
  const watched = (name: string): Collection =>
    new Proxy((collections[name] ??= emptyCollection()), {
      get: (records, id) => {
        touch(name, id)
        return Reflect.get(records, id)
      },
      set: (records, id, record) => {
        touch(name, id, true)
        return Reflect.set(records, id, record)
      },
      deleteProperty: (records, id) => {
        touch(name, id, true)
        return Reflect.deleteProperty(records, id)
      },
    })

  const textOf = (name: string, id: string) => {
    try {
      return JSON.stringify(collections[name]?.[id]) ?? GONE
    } catch (error) {
      console.error(`The record ${id} of ${name} can't be saved. Its last change is undone.`, error)
      undo(name, id)
      return textOnDisk(name, id)
    }
  }

  const changes = () => {
    const changed: Texts = new Map()
    for (const [name, ids] of current().touched) {
      const texts = Array.from(ids, id => [id, textOf(name, id)] as const)
      const different = texts.filter(([id, text]) => !isSaved(name, id, text))
      if (different.length) changed.set(name, new Map(different))
    }
    return changed
  }

  const longestAfter = (firstSize: number) => firstSize * 2 + MOST_CHANGES
  // Nothing may follow a line that was cut off: such a file is written anew, like one that isn't there yet.
  let size = kept && !kept.isCutOff ? statSync(file).size : Infinity
  let longest = longestAfter(kept?.firstSize ?? 0)

  const writeAnew = async () => {
    for (const records of onDisk.values()) {
      for (const [id, text] of records) if (text === GONE) records.delete(id)
    }
    const text = toLine(onDisk)
    const draft = `${file}.new`
    try {
      await writeFile(draft, text, { mode: 0o600, flush: true })
      await rename(draft, file)
    } catch (error) {
      await rm(draft, { force: true })
      throw error
    }
    size = Buffer.byteLength(text)
    longest = longestAfter(size)
  }

  const write = async (changed: Texts) => {
    if (size > longest) await writeAnew()
    const line = `\n${toLine(changed)}`
    try {
      await appendFile(file, line, { flush: true })
    } catch (error) {
      // A line that was cut off would make those behind it unreadable.
      await truncate(file, size).catch(() => (size = Infinity))
      throw error
    }
    size += Buffer.byteLength(line)
    merge(onDisk, changed)
  }

  let last = Promise.resolve()
  /** What the last write will hold, as long as it waits for the one before. */
  let waiting: Texts | undefined

  const writeChanges = async () => {
    const changed = changes()
    if (changed.size === 0) return
    if (!waiting) {
      const texts: Texts = new Map()
      waiting = texts
      const writing = last.then(() => {
        waiting = undefined
        return write(texts)
      })
      last = writing
      // Whoever waits may build on a change that is undone, so a failure goes on to their write.
      writing.catch(() => {
        for (const [name, records] of texts) for (const id of records.keys()) undo(name, id)
        if (waiting === texts) waiting = undefined
        if (last === writing) last = Promise.resolve()
      })
    }
    merge(waiting, changed)
    merge(underWay, changed)
    await last
  }

  const save = async () => {
    const { afterwards } = current()
    try {
      await writeChanges()
    } catch (error) {
      afterwards.length = 0
      throw error
    }
    for (const act of afterwards.splice(0)) act()
  }

  const collection = <T>(name: string) => (proxies[name] ??= watched(name)) as Record<string, T>

  return {
    db: {
      collection,
      group: <T>(name: string, keyOf: (record: T) => unknown, key: unknown) => {
        const records = collection<T>(name)
        return (groupsOf(name, keyOf).get(key) ?? []).map(id => records[id] as T)
      },
    },
    isNew: onDisk.size === 0,
    handle: (request, onlyReads) =>
      requests.run(newRequest(), async () => {
        await request()
        if (!onlyReads) await save()
        // What it had to tell is true all the same.
        else if (current().hasWritten) await save().catch(error => console.error('Nothing could be saved:', error))
      }),
    save,
    whenSaved: act => {
      const request = current()
      request.hasWritten = true
      request.afterwards.push(act)
    },
    clear: () => {
      for (const [name, records] of Object.entries(collections)) {
        for (const id of Object.keys(records)) {
          touch(name, id, true)
          delete records[id]
        }
      }
    },
  }
}
