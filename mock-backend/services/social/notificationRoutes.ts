/*
 * Serves a user's alerts and notification settings. Reading the list first claims invitations,
 * which can add alerts to it. Answering and deleting go through ownAlerts, which limits them to
 * the user's own entries. Settings are merged into what is stored, so the time the alerts were
 * last seen and the switches can be changed separately.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type { Page, UserNotification, UserSettings } from '@/services/records/social'

import { type Backend, body, currentUser, done, query, refuse } from '../../frame'
import { claimInvitations } from './invitations'
import { alertsOf, answerAlerts, notificationsOf, settingsOf } from './notify'

const userSettings = z
  .object({
    AlertsSeenAt: z.iso.datetime({ offset: true }),
    IsAllEmailEnabled: z.boolean(),
    IsAllPushEnabled: z.boolean(),
    IsDealsAndPromotionsEnabled: z.boolean(),
    IsAnnouncementsAndUpdatesEnabled: z.boolean(),
    IsBookingConfirmationEmailsEnabled: z.boolean(),
  })
  .partial()

/**
 * Query values arrive as text: "2" becomes 2, while "0" and "1.5" are refused.
 */
const wholeNumber = z.coerce.number().int().min(1)

export const notificationRoutes = (backend: Backend) => {
  const routes = new Hono()
  const notifications = notificationsOf(backend.db)
  const settings = settingsOf(backend.db)

  routes.get('/notification', c => {
    const person = currentUser(c)
    const { PageNumber, PageSize } = query(
      c,
      z.object({ PageNumber: wholeNumber.default(1), PageSize: wholeNumber.max(500).default(100) }),
    )
    // Has to precede reading the alerts, or those for newly claimed invitations would appear only
    // on the next request.
    claimInvitations(backend, person)
    // Reversed before the stable sort, so that the later of two with the same time comes first.
    const own = alertsOf(backend.db, person.userId)
      .reverse()
      .sort((one, other) => other.CreatedAt.localeCompare(one.CreatedAt))
    // Page 2 with size 100 holds the entries at index 100 to 199; a page past the end is empty.
    // TotalRecords counts all pages.
    const page: Page<UserNotification> = {
      Records: own
        .slice((PageNumber - 1) * PageSize, PageNumber * PageSize)
        .map(({ UserId: _, ...notification }) => notification),
      TotalRecords: own.length,
    }
    return c.json(page)
  })

  /** The user's own notifications about a subject; responds 404 for those of others. */
  const ownAlerts = (userId: string, isMeant: (one: UserNotification) => boolean) => {
    const found = Object.values(notifications).filter(isMeant)
    const own = found.filter(one => one.UserId === userId)
    // Several users can have alerts about the same subject, so this refuses only if none of them
    // is the user's. If nothing is found at all the result is empty, and deleting an alert twice
    // succeeds.
    if (found.length > 0 && own.length === 0) refuse(403, 'This alert is for somebody else.')
    return own
  }

  routes.post('/notification/action', async c => {
    const { userId } = currentUser(c)
    const { Code, Action } = await body(c, z.object({ Code: z.string(), Action: z.literal([1, 2]) }))
    // Called for its check only; answerAlerts does its own search.
    ownAlerts(userId, one => one.EntityId === Code)
    // Marks the alerts, and only those without an answer. The invitation's own status is changed
    // by the accept and decline routes.
    answerAlerts(backend, userId, Code, Action)
    return done(c)
  })

  routes.post('/notification/seen', c => {
    const { userId } = currentUser(c)
    settings[userId] = { ...settings[userId], AlertsSeenAt: backend.now().toISOString() }
    return done(c)
  })

  // Hono treats a path with a trailing slash as a different one, so both are registered.
  routes.on('DELETE', ['/notification', '/notification/'], c => {
    const { userId } = currentUser(c)
    const { Id, EntityId } = query(c, z.object({ Id: z.string().default(''), EntityId: z.string().default('') }))
    // Id takes precedence; EntityId counts only without it and can match several alerts.
    const isMeant = (one: UserNotification) => (Id ? one.Id === Id : EntityId !== '' && one.EntityId === EntityId)
    for (const one of ownAlerts(userId, isMeant)) delete notifications[one.Id]
    return done(c)
  })

  routes.get('/profile/user-settings', c => c.json(settings[currentUser(c).userId] ?? {}))

  routes.put('/profile/user-settings', async c => {
    const { userId } = currentUser(c)
    const changes: UserSettings = await body(c, userSettings)
    settings[userId] = { ...settings[userId], ...changes }
    return done(c)
  })

  return routes
}
