import { randomBytes } from 'node:crypto'

import { Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'

import type { Backend, Database, Message, Person, Push, Seed, Service } from '../mock-backend/frame'
import { samplePeople } from '../mock-backend/samplePeople'
import { createIdentity } from '../mock-backend/services/identity'
import { accountsOf, seedAccounts } from '../mock-backend/services/identity/accounts'
import { createTokens } from '../mock-backend/services/identity/tokens'

type Collections = Record<string, Record<string, unknown>>

/** Backend without port and file, for tests that call services directly. */
export const testBackend = (services: Record<string, Service>, seeds: Seed[]) => {
  const collections: Collections = {}
  const collection = <T>(name: string) => (collections[name] ??= Object.create(null)) as Record<string, T>
  const db: Database = { collection }
  const now = () => new Date()
  const key = randomBytes(32)
  const messages: Message[] = []
  const pushes: (Push & { userId: string })[] = []
  const sendMessage = (message: Message) => void messages.push(message)
  const push = (userId: string, message: Push) => void pushes.push({ ...message, userId })
  const { routes: _, ...identity } = createIdentity({ db, now, sendMessage }, key)
  const backend: Backend = { db, now, sendMessage, push, ...identity }

  seedAccounts(db)
  for (const seed of seeds) seed(db, samplePeople)

  const app = new Hono<{ Variables: { backend: Backend } }>()
  app.use(async (c, next) => {
    c.set('backend', backend)
    await next()
  })
  for (const [path, service] of Object.entries(services)) app.route(path, service(backend))

  app.onError((error, c) => {
    if (error instanceof HTTPException) return c.json({ message: error.message }, error.status)
    throw error
  })

  return {
    backend,
    messages,
    pushes,
    fetch: async (request: Request) => app.fetch(request),
    tokenOf: ({ userId }: Person) => createTokens(db, now, key).signIn(accountsOf(db)[userId]!).IdToken,
    /** All records as JSON, for `restore`. */
    snapshot: () => JSON.stringify(collections),
    restore: (snapshot: string) => {
      const saved: Collections = JSON.parse(snapshot)
      for (const [name, records] of Object.entries(collections)) {
        for (const id of Object.keys(records)) delete records[id]
        Object.assign(records, saved[name])
      }
    },
  }
}
