import { existsSync, readFileSync } from 'node:fs'
import { rename, writeFile } from 'node:fs/promises'

import type { Database } from './frame'
import { StartFailure } from './startFailure'

type Collection = Record<string, unknown>

export interface Storage {
  db: Database
  /** True when there is no data file yet, so that sample data is wanted. */
  isNew: boolean
  /** Handles one request and saves its changes. Only requests that read don't wait for that. */
  handle: (request: () => Promise<void>, onlyReads?: boolean) => Promise<void>
  /** Resolves when all changes so far are on disk. */
  save: () => Promise<void>
  /** Calls back after the next successful save. */
  whenSaved: (act: () => void) => void
  /** Empties all collections, which stay the same objects. */
  clear: () => void
}

// Without a prototype, an id such as "constructor" that comes from a request finds nothing.
const emptyCollection = (): Collection => Object.create(null)

const isMap = (value: unknown): value is Collection =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const readCollections = (file: string): Record<string, Collection> => {
  const text = readFileSync(file, 'utf8')
  try {
    const stored: unknown = JSON.parse(text)
    if (!isMap(stored) || !Object.values(stored).every(isMap)) throw new Error('Not a map of collections.')
    return Object.fromEntries(
      Object.entries(stored).map(([name, records]) => [name, Object.assign(emptyCollection(), records)]),
    )
  } catch {
    throw new StartFailure(`The data file ${file} is damaged. "npm start -- --fresh" begins anew with the sample data.`)
  }
}

/** Keeps all collections in memory and in one file, which each save replaces as a whole. */
export const openStorage = (file: string, fresh = false): Storage => {
  const isNew = fresh || !existsSync(file)
  const collections = isNew ? {} : readCollections(file)
  let saved = ''
  const callbacks: (() => void)[] = []

  const write = async () => {
    const text = JSON.stringify(collections)
    const due = callbacks.length
    if (text !== saved) {
      const draft = `${file}.new`
      await writeFile(draft, text, { mode: 0o600, flush: true })
      // A process that is killed while it writes leaves the earlier file whole.
      await rename(draft, file)
      saved = text
    }
    for (const callback of callbacks.splice(0, due)) callback()
  }

  let last = Promise.resolve()
  let waiting: Promise<void> | undefined
  /** One write runs at a time; all saves that come meanwhile share the next one. */
  const save = () => {
    waiting ??= last = last
      .catch(() => undefined)
      .then(() => {
        waiting = undefined
        return write()
      })
    return waiting
  }

  return {
    db: { collection: <T>(name: string) => (collections[name] ??= emptyCollection()) as Record<string, T> },
    isNew,
    handle: async (request, onlyReads) => {
      await request()
      const saving = save()
      if (onlyReads) saving.catch(error => console.error('The data could not be saved:', error))
      else await saving
    },
    save,
    whenSaved: act => void callbacks.push(act),
    clear: () => {
      for (const records of Object.values(collections)) for (const id of Object.keys(records)) delete records[id]
    },
  }
}
