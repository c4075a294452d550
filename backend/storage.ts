import { existsSync, mkdirSync, readFileSync } from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { dirname } from 'node:path'

import type { Database } from './frame'

type Collection = Record<string, unknown>

export interface Storage {
  db: Database
  /** True when the data file did not exist, so that sample data is wanted. */
  isNew: boolean
  /** Resolves when everything changed so far is on disk. */
  save: () => Promise<void>
  /** Empties all collections, which stay the same objects. */
  clear: () => void
}

// Without a prototype, an id such as "constructor" that comes from a request finds nothing.
const emptyCollection = (): Collection => Object.create(null)

const readCollections = (file: string): Record<string, Collection> => {
  const stored: Record<string, Collection> = JSON.parse(readFileSync(file, 'utf8'))
  const collections: Record<string, Collection> = {}
  for (const [name, records] of Object.entries(stored)) {
    collections[name] = Object.assign(emptyCollection(), records)
  }
  return collections
}

const canBeWritten = (record: unknown) => {
  try {
    JSON.stringify(record)
    return true
  } catch {
    return false
  }
}

/**
 * Keeps all collections in memory and in one JSON file. The file is replaced as a whole: whoever kills the
 * process in the middle of a write finds the last complete one.
 */
export const openStorage = (file: string, fresh = false): Storage => {
  mkdirSync(dirname(file), { recursive: true })
  const isNew = fresh || !existsSync(file)
  const collections = isNew ? {} : readCollections(file)

  let onDisk = ''

  // A record that can't be written becomes what it was at its last save, or else nobody's changes would be kept.
  const restoreBrokenRecords = () => {
    const kept = onDisk || !isNew ? readCollections(file) : {}
    for (const [name, records] of Object.entries(collections)) {
      for (const [id, record] of Object.entries(records)) {
        if (canBeWritten(record)) continue
        console.error(`The record ${id} of ${name} can't be saved. Its last change is undone.`)
        const earlier = kept[name]?.[id]
        if (earlier === undefined) delete records[id]
        else records[id] = earlier
      }
    }
  }

  const toText = () => {
    try {
      return JSON.stringify(collections)
    } catch {
      restoreBrokenRecords()
      return JSON.stringify(collections)
    }
  }

  const write = async () => {
    const text = toText()
    if (text === onDisk) return
    const draft = `${file}.new`
    const handle = await open(draft, 'w', 0o600)
    try {
      await handle.writeFile(text)
      await handle.sync()
    } finally {
      await handle.close()
    }
    await rename(draft, file)
    onDisk = text
  }

  let running: Promise<void> | undefined
  let waiting: Promise<void> | undefined

  // A write that has begun may have missed the latest change, so callers during it share the one that follows.
  const save = (): Promise<void> => {
    if (waiting) return waiting
    if (!running) {
      running = write().finally(() => (running = undefined))
      return running
    }
    waiting = running
      .catch(() => {})
      .then(() => {
        waiting = undefined
        return save()
      })
    return waiting
  }

  return {
    db: { collection: <T>(name: string) => (collections[name] ??= emptyCollection()) as Record<string, T> },
    isNew,
    save,
    clear: () => {
      for (const records of Object.values(collections)) {
        for (const id of Object.keys(records)) delete records[id]
      }
    },
  }
}
