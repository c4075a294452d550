/*
 * Runs the mock services, the sign-in, the photos and the web app behind one HTTP server.
 * `startServer` opens the port, claims the data file and then has `createApp` open the data, seed
 * it if it is new and connect the routes. Requests that arrive earlier wait for the app. The
 * services share one `backend` object with the database, the clock and the ways to send messages.
 * `run` starts all this from the command line.
 */
import { randomBytes } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, realpathSync, writeFileSync } from 'node:fs'
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { basename, dirname, join, resolve } from 'node:path'
import { parseArgs } from 'node:util'

import { getRequestListener } from '@hono/node-server'
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { HTTPException } from 'hono/http-exception'

import { bareResponses } from './bare'
import { claim } from './claim'
import { createDevControls } from './devControls'
import { devProxy } from './devProxy'
import { type Backend, type Message, refuse, type Seed, type Service } from './frame'
import { airlineLogos, rentalLogos } from './logos'
import { createOutbox } from './outbox'
import { createPhotos } from './photos'
import { samplePeople } from './samplePeople'
import activities from './services/activities'
import availability from './services/availability'
import bookings, { seed as seedBookings } from './services/bookings'
import cars from './services/cars'
import flights from './services/flights'
import hotels from './services/hotels'
import { createIdentity } from './services/identity'
import { samplePassword, seedAccounts } from './services/identity/accounts'
import places from './services/places'
import reviews from './services/reviews'
import social, { seed as seedSocial } from './services/social'
import { appUpdateControl } from './services/social/deviceRoutes'
import trips, { seed as seedTrips } from './services/trips'
import { StartFailure } from './startFailure'
import { openStorage } from './storage'
import { webApp } from './webApp'

const services: [path: string, service: Service][] = [
  ['/api/social/v1', social],
  ['/api/trips/v1', trips],
  ['/api/flights/v1', flights],
  ['/api/hotels', hotels],
  ['/api/cars/v1', cars],
  ['/api/activities', activities],
  ['/api/bookings/v1', bookings],
  ['/api/places', places],
  ['/api/reviews', reviews],
  ['/api/wenlow/prod', availability],
]

// Ordered: later seeds refer to records of earlier ones.
const seeds: Seed[] = [seedAccounts, seedSocial, seedTrips, seedBookings]

/**
 * Paths that the backend answers itself. The lookahead accepts `/api`, `/api/x` and `/api?x` but
 * leaves `/apis` to the web app. The "?" matters for the raw `request.url`, which includes the
 * query.
 */
const ownPaths = /^\/(api|identity|photos|airline-logos|rental-logos|dev)(?=[/?]|$)/

const KEY_BYTES = 32

/** Key that signs tokens, readable by the file's owner only. */
const signingKey = (file: string) => {
  // The file holds the key as hex text, 64 digits for 32 bytes.
  const stored = existsSync(file) ? Buffer.from(readFileSync(file, 'utf8'), 'hex') : undefined
  // A full disk can leave an empty file, and an empty key would let anybody sign tokens.
  if (stored?.length === KEY_BYTES) return stored
  // Tokens signed with an earlier key stop working, so the stored key is used again whenever it is
  // complete.
  const key = randomBytes(KEY_BYTES)
  writeFileSync(file, key.toString('hex'), { mode: 0o600 })
  return key
}

/** Resolves links: saving replaces the file, which would break the link. */
const realPath = (file: string) => {
  // The folder must exist first, since `realpathSync` throws on a missing path. A new file has no
  // real path yet, so its folder is resolved and the name appended.
  mkdirSync(dirname(file), { recursive: true })
  return existsSync(file) ? realpathSync(file) : join(realpathSync(dirname(file)), basename(file))
}

interface ServerOptions {
  /** 0 selects a free port. */
  port?: number
  /**
   * The default in `startServer` accepts connections from this machine only.
   */
  host?: string
  /**
   * A relative path starts at the working directory. The signing key and the photos are stored
   * beside this file.
   */
  dataFile?: string
  /** Starts over with the sample data. */
  fresh?: boolean
  /** Leaves every optional field out of the services' responses. */
  bare?: boolean
  /** Folder of the exported web app. */
  webFolder?: string
  /** URL of the bundler's dev server, which then serves the app instead of the folder. */
  devProxy?: string
}

type Options = Required<Pick<ServerOptions, 'bare' | 'fresh' | 'webFolder'>> & { file: string; hasBundler: boolean }

/**
 * Expects that the caller has claimed `file`, because opening and resetting change the data.
 */
const createApp = async ({ file, fresh, bare, webFolder, hasBundler }: Options) => {
  const { db, isNew, handle, save, whenSaved, clear } = openStorage(file, fresh)
  const now = () => new Date()
  const outbox = createOutbox(now)
  const sendMessage = (message: Message) => whenSaved(() => outbox.send(message))
  // The key's file is named after the data file: `wenlow.json` gives `wenlow.key`, and a name
  // without ".json" just gets ".key" added. The rest of `identity` goes to the dev controls and
  // the services.
  const { routes: identityRoutes, ...identity } = createIdentity(
    { db, now, sendMessage },
    signingKey(file.replace(/(\.json)?$/, '.key')),
  )
  const photos = createPhotos(file.replace(/(\.json)?$/, '-photos'), join(__dirname, 'photos'))

  // Records and photos go first, so that the seeds start from nothing. Saving at the end writes
  // the sample data even if no request follows.
  const reset = async () => {
    clear()
    await photos.clear()
    for (const seed of seeds) seed(db, samplePeople)
    await save()
  }
  if (isNew) await reset()

  const dev = createDevControls({ outbox, reset, ...identity })
  dev.routes.route('/app-update', appUpdateControl(db))
  const push: Backend['push'] = (userId, message) => whenSaved(() => dev.push(userId, message))
  const backend: Backend = { db, now, sendMessage, push, ...identity }

  const app = new Hono<{ Variables: { backend: Backend } }>()
  // Comes first so that refusals by later steps also carry the CORS headers; without them a
  // browser hides the response from the app. Browsers may remember a preflight for 600 seconds.
  app.use(cors({ origin: '*', exposeHeaders: ['x-amzn-errortype'], maxAge: 600 }))
  for (const path of ['/api/*', '/identity/*']) app.use(path, compress())
  // Responses pass through the middleware in reverse order, so this one, added after `compress`,
  // still sees readable JSON.
  if (bare) app.use('/api/*', bareResponses)
  app.use(dev.refuseWhenAsked)
  app.use(async (c, next) => {
    c.set('backend', backend)
    // The response exists only after this call, so the cache header is checked below it. Photos
    // and logos set their own and keep it.
    await handle(next, c.req.method === 'GET')
    // Personal data must not stay in the browser's cache after sign-out.
    if (ownPaths.test(c.req.path) && !c.res.headers.has('cache-control')) c.header('cache-control', 'no-store')
  })
  // Uploads aren't covered by these two limits, since `/photos` has its own, larger one.
  app.use('/api/*', bodyLimit({ maxSize: 512 * 1024, onError: () => refuse(413, 'The request is too large.') }))
  app.use('/identity/*', bodyLimit({ maxSize: 64 * 1024, onError: () => refuse(413, 'The request is too large.') }))

  for (const [path, service] of services) app.route(path, service(backend))
  app.route('/identity', identityRoutes)
  app.route('/photos', photos.routes)
  app.route('/airline-logos', airlineLogos)
  app.route('/rental-logos', rentalLogos)
  app.route('/dev', dev.routes)
  // Must stay the last route. An unknown path of the backend gets a JSON 404 instead of a page of
  // the web app. `web` is assigned below but read only when a request comes.
  app.all('*', c =>
    ownPaths.test(c.req.path) ? c.json({ message: 'There is nothing here.' }, 404) : web.fetch(c.req.raw),
  )

  app.onError((error, c) => {
    // The app reads the message in either place.
    const failure = (message: string) => ({ message, error: { message } })
    // Refusals keep their status and text. Anything else is logged here, and the client gets a
    // general message without details.
    if (error instanceof HTTPException) return c.json(failure(error.message), error.status)
    console.error(`${c.req.method} ${c.req.path}:`, error)
    return c.json(failure('Something went wrong, please try again.'), 500)
  })

  // With a bundler, the server passes the app's paths to the proxy before they get here, so an
  // empty app is enough.
  const web = hasBundler ? new Hono() : webApp(resolve(webFolder))
  return { fetch: app.fetch, save }
}

/** Runs the mocks of all services, and serves the web app from the same origin. */
export const startServer = async ({
  port = 4000,
  host = '127.0.0.1',
  dataFile = '.data/wenlow.json',
  fresh = false,
  bare = false,
  webFolder = 'dist',
  devProxy: bundler,
}: ServerOptions = {}) => {
  const proxy = bundler ? devProxy(bundler) : undefined
  // The promise runs its callback at once, so the placeholder is replaced before anybody can call
  // it.
  let setListener: (listener: RequestListener) => void = () => {}
  const listener = new Promise<RequestListener>(done => (setListener = done))
  const server = createServer((request, response) => {
    // Prevents clickjacking.
    response.setHeader('x-frame-options', 'SAMEORIGIN')
    response.setHeader('x-content-type-options', 'nosniff')
    response.setHeader('referrer-policy', 'strict-origin-when-cross-origin')
    if (proxy && !ownPaths.test(request.url ?? '')) proxy.pass(request, response)
    else void listener.then(handle => handle(request, response))
  })
  // A client may reuse a connection at the moment when a short timeout closes it, which loses the request.
  server.keepAliveTimeout = 120_000
  // Node reports WebSocket upgrades as a separate event, which the request handler above never
  // sees.
  proxy?.upgradeOn(server)

  // The data is opened after the port and the file are locked.
  await new Promise<void>((done, failed) => server.once('error', failed).listen(port, host, done))
  // `close` alone waits for open connections, which the long keep-alive would hold for up to two
  // minutes.
  const stop = () => {
    server.close()
    server.closeAllConnections()
  }
  // The port is open from here on, so a failure has to close it, or the process would keep running
  // without an app.
  try {
    const file = realPath(resolve(dataFile))
    // Comes before `createApp`, which with `fresh` would otherwise reset data that another backend
    // is using.
    const unlock = await claim(file)
    const app = await createApp({ file, fresh, bare, webFolder, hasBundler: Boolean(bundler) })
    // Lets the requests continue that have waited since the port was opened.
    setListener(getRequestListener(app.fetch))
    // Read from the server because port 0 lets the system choose.
    const address = server.address() as AddressInfo
    return {
      port: address.port,
      url: `http://localhost:${address.port}`,
      // The order matters: no request may change the data during the last save, and the file is
      // released only once it is complete.
      close: async () => {
        stop()
        await app.save()
        unlock()
      },
    }
  } catch (error) {
    stop()
    throw error
  }
}

const run = async () => {
  // `--port` wins over PORT. Options without a default here stay undefined, so `startServer` fills
  // in its own.
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT ?? '4000' },
      fresh: { type: 'boolean', default: false },
      bare: { type: 'boolean', default: false },
      data: { type: 'string' },
      web: { type: 'string' },
      proxy: { type: 'string' },
    },
  })
  const port = Number(values.port)
  try {
    const server = await startServer({
      port,
      host: process.env.HOST,
      dataFile: values.data,
      fresh: values.fresh,
      bare: values.bare,
      webFolder: values.web,
      devProxy: values.proxy,
    })
    console.log(`
Wenlow is running at ${server.url}

Sample accounts: planner@example.com, traveller@example.com and new@example.com, who has nothing yet
Their password:  ${process.env.SAMPLE_PASSWORD ? 'as SAMPLE_PASSWORD says' : samplePassword()}
`)
    // `once` removes the handler after the first signal, so pressing Ctrl+C again ends the process
    // without waiting for the save.
    for (const signal of ['SIGINT', 'SIGTERM'] as const) {
      process.once(signal, () => void server.close().then(() => process.exit(0)))
    }
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE'
    if (isTaken) console.error(`Port ${port} is already in use. Choose another one with --port.`)
    else console.error(error instanceof StartFailure ? error.message : error)
    process.exit(1)
  }
}

// Tests import `startServer` from here, which must not start a server by itself.
if (require.main === module) void run()
