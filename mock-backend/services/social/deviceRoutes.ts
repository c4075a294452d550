import { Hono } from 'hono'
import { z } from 'zod'

import type { AppUpdate, DeviceRegistration } from '@/services/records/social'

import { type Backend, bearerToken, body, currentUser, type Database, done, query } from '../../frame'

const device = z.object({
  deviceId: z.string().min(1),
  deviceToken: z.string().min(1),
  deviceType: z.enum(['android', 'ios', 'web', 'macos', 'windows']),
})

/** Push notifications reach a device until the session that registered it ends. */
type Device = DeviceRegistration & { session?: string }

const appUpdate = z.object({
  appUpdateFlag: z.enum(['none', 'notify', 'force']),
  latestAppVersion: z.string().regex(/^\d+\.\d+\.\d+ \(\d+\)$/, 'Write it like this: 1.0.12 (23)'),
})

const updatesOf = (db: Database) => db.collection<AppUpdate>('appUpdates')

const updateFor = (db: Database, currentVersion: string): AppUpdate => {
  const latest = updatesOf(db).latest
  if (!latest || latest.latestAppVersion === currentVersion) {
    return { appUpdateFlag: 'none', latestAppVersion: currentVersion }
  }
  return latest
}

export const deviceRoutes = (backend: Backend) => {
  const routes = new Hono()
  const devices = backend.db.collection<Device>('devices')
  const appVersions = backend.db.collection<string>('appVersions')

  backend.onSessionEnd(ended => {
    for (const [id, { session }] of Object.entries(devices)) if (session === ended) delete devices[id]
  })

  // A device belongs to the user who signed in last.
  routes.post('/device', async c => {
    const { userId } = currentUser(c)
    const request = await body(c, device)
    devices[request.deviceId] = { ...request, userId, session: backend.sessionOfToken(bearerToken(c)) }
    return done(c)
  })

  routes.post('/profile/app-version', async c => {
    const { userId } = currentUser(c)
    const { appVersion } = await body(c, z.object({ appVersion: z.string().min(1).max(50) }))
    appVersions[userId] = appVersion
    return done(c)
  })

  routes.get('/profile/app-version-upgrade-flag', c =>
    c.json(updateFor(backend.db, appVersions[currentUser(c).userId] ?? '')),
  )

  // Needs no session, since an outdated app may be unable to sign in.
  routes.get('/app-updates', c => {
    const { currentAppVersion } = query(c, z.object({ currentAppVersion: z.string().default('') }))
    return c.json(updateFor(backend.db, currentAppVersion))
  })

  return routes
}

/** Sets the announced app version, for developers and tests. */
export const appUpdateControl = (db: Database) =>
  new Hono().post('/', async c => {
    updatesOf(db).latest = await body(c, appUpdate)
    return done(c)
  })
