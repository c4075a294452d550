import { setTimeout as wait } from 'node:timers/promises'

import type { HttpBindings } from '@hono/node-server'
import { type Context, Hono, type MiddlewareHandler } from 'hono'
import { type SSEStreamingApi, streamSSE } from 'hono/streaming'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import { z } from 'zod'

import { type Backend, bearerToken, body, currentUser, done, type Push, refuse } from './frame'
import type { Outbox } from './outbox'

const isLocalName = (host: string) => /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(host)

const isLocalAddress = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address)

/** Allows requests from this machine only, and not from other sites in its browser. */
const onlyFromHere: MiddlewareHandler = async (c, next) => {
  const { incoming } = c.env as HttpBindings
  const origin = c.req.header('origin')
  const isHere =
    isLocalAddress(incoming.socket.remoteAddress) &&
    isLocalName(c.req.header('host') ?? '') &&
    c.req.header('sec-fetch-site') !== 'cross-site' &&
    (!origin || isLocalName(origin.replace(/^https?:\/\//, '')))
  if (!isHere) refuse(403, 'These controls work on this machine only.')
  await next()
}

const refusal = z.object({
  method: z.string().toUpperCase().default('GET'),
  /** Exact, or a prefix followed by "*". */
  path: z.string().startsWith('/'),
  /** Operation of the identity service, whose requests share one path. */
  target: z.string().optional(),
  /** 0 drops the connection; without a status the request is only delayed. */
  status: z.union([z.literal(0), z.int().min(200).max(599)]).optional(),
  body: z.unknown().default({}),
  /** The request takes effect, and only its response is replaced. */
  after: z.boolean().default(false),
  times: z.int().positive().default(1),
  delayMs: z.int().min(0).max(120_000).default(0),
})

const newPush = z.object({ email: z.string(), body: z.string(), deeplinkUrl: z.string().optional() })

interface Needs extends Pick<Backend, 'findPerson' | 'sessionOfToken' | 'onSessionEnd'> {
  outbox: Outbox
  reset: () => Promise<void>
}

const matches = (path: string, pattern: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern

/** Controls for developers and tests: sent codes, failing requests, push notifications and resets. */
export const createDevControls = ({ outbox, reset, findPerson, sessionOfToken, onSessionEnd }: Needs) => {
  let refusals: z.output<typeof refusal>[] = []
  const openApps = new Map<SSEStreamingApi, { userId: string; session?: string }>()

  const push = (userId: string, message: Push) => {
    for (const [app, owner] of openApps) {
      if (owner.userId === userId) void app.writeSSE({ data: JSON.stringify(message) })
    }
  }

  onSessionEnd(ended => {
    for (const [app, { session }] of openApps) if (session === ended) app.abort()
  })

  const refuseWhenAsked: MiddlewareHandler = async (c: Context, next) => {
    const operation = c.req.header('x-amz-target')?.split('.')[1]
    const match = refusals.find(
      one => one.method === c.req.method && matches(c.req.path, one.path) && (!one.target || one.target === operation),
    )
    if (!match) return next()
    match.times -= 1
    refusals = refusals.filter(one => one.times > 0)
    await wait(match.delayMs)
    if (match.status === undefined) return next()
    if (match.after) await next()
    // Otherwise Hono copies the headers of the existing response.
    c.res = undefined
    if (match.status === 0) {
      const { incoming } = c.env as HttpBindings
      // Browsers repeat a request whose connection closes without any data.
      incoming.socket.end('No answer.')
      c.res = c.body(null)
    } else c.res = c.json(match.body as object, match.status as ContentfulStatusCode)
  }

  const routes = new Hono()
  routes.use(onlyFromHere)

  routes.get('/outbox', c => {
    const to = c.req.query('to')
    const phone = to?.replace(/\D/g, '')
    const isTo = (address: string) =>
      address.includes('@') ? address.toLowerCase() === to?.toLowerCase() : address.replace(/\D/g, '') === phone
    return c.json(outbox.list().filter(message => !to || isTo(message.to)))
  })

  routes.post('/refuse', async c => {
    refusals.push(await body(c, refusal))
    return done(c)
  })

  routes.post('/push', async c => {
    const { email, ...message } = await body(c, newPush)
    const person = findPerson(email) ?? refuse(404, 'There is no account with this email.')
    push(person.userId, message)
    return done(c)
  })

  routes.get('/pushes', c => {
    const owner = { userId: currentUser(c).userId, session: sessionOfToken(bearerToken(c)) }
    return streamSSE(c, async app => {
      openApps.set(app, owner)
      const closed = new Promise<void>(resolve => app.onAbort(resolve))
      await app.write(': open\n\n')
      await closed
      openApps.delete(app)
    })
  })

  routes.post('/reset', async c => {
    refusals = []
    outbox.clear()
    await reset()
    return done(c)
  })

  return { routes, push, refuseWhenAsked }
}
