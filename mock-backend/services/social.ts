import { Hono } from 'hono'

import type { Service } from '../frame'
import { circleRoutes } from './social/circleRoutes'
import { contactRoutes } from './social/contactRoutes'
import { deviceRoutes } from './social/deviceRoutes'
import { invitationRoutes } from './social/invitationRoutes'
import { notificationRoutes } from './social/notificationRoutes'
import { profileRoutes } from './social/profileRoutes'

export { seed } from './social/seed'

const themes = [profileRoutes, circleRoutes, invitationRoutes, contactRoutes, notificationRoutes, deviceRoutes]

/** Profiles, circles, contacts, invitations, notifications and devices. */
const service: Service = backend => {
  const routes = new Hono()
  for (const theme of themes) routes.route('/', theme(backend))
  return routes
}

export default service
