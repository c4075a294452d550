import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import type { Circle, Page } from '@/services/records/social'

import { type Backend, body, currentUser, done, idList, query, refuse } from '../../frame'
import { linkCircle, tripsOf } from '../trips/store'
import { leaveTripsOf, unlinkTripsOf } from '../trips/travellers'
import { activeTripsFor } from './activeTrips'
import { alertCircle } from './alertCircle'
import { circleForMember, circleForOwner, circlesOf, isMember, type StoredCircle } from './circles'
import { invitationsOf, invitationView, pendingInvitations, removeInvitation } from './invitations'
import { faceOf } from './profiles'
import { storedPhoto } from './storedPhoto'

const name = z.string().trim().min(1, 'Please enter a name for your Circle.').max(100)
const newCircle = z.object({ Name: name, ImageUrl: storedPhoto.default('') })
const circleChanges = z.object({ Name: name, ImageUrl: storedPhoto }).partial()

export const circleView = (backend: Backend, { Members, ...circle }: StoredCircle, viewerId: string): Circle => ({
  ...circle,
  Members: Members.map(({ Id, UserId, Role }) => ({ Id, UserId, Role, ...faceOf(backend, UserId) })),
  Invitations: pendingInvitations(backend, circle.Id).map(invitation => invitationView(backend, invitation, viewerId)),
})

/** Circles as a member sees them, with upcoming trips. */
const viewFor = (backend: Backend, viewerId: string) => {
  const activeTripsOf = activeTripsFor(backend, viewerId)
  return (circle: StoredCircle): Circle => ({
    ...circleView(backend, circle, viewerId),
    ActiveTrips: activeTripsOf(circle.Id),
  })
}

const removeMembers = (backend: Backend, circle: StoredCircle, memberIds: string[]) => {
  const removed = circle.Members.flatMap(({ Id, UserId }) => (memberIds.includes(Id) ? UserId : []))
  circle.Members = circle.Members.filter(member => !memberIds.includes(member.Id))
  unlinkTripsOf(backend, circle.Id, removed)
  return removed
}

export const circleRoutes = (backend: Backend) => {
  const routes = new Hono()
  const circles = circlesOf(backend.db)

  routes.get('/circles', c => {
    const { userId } = currentUser(c)
    const joinedAt = (circle: StoredCircle) => circle.Members.find(member => member.UserId === userId)?.JoinedAt ?? ''
    const page: Page<Circle> = {
      Records: Object.values(circles)
        .filter(circle => isMember(circle, userId))
        .sort((one, other) => joinedAt(other).localeCompare(joinedAt(one)))
        .map(viewFor(backend, userId)),
    }
    return c.json(page)
  })

  routes.post('/circles', async c => {
    const { userId } = currentUser(c)
    const request = await body(c, newCircle)
    const Id = randomUUID()
    const JoinedAt = backend.now().toISOString()
    const circle: StoredCircle = {
      ...request,
      Id,
      CreatedBy: userId,
      Code: `C-${Id.slice(0, 8).toUpperCase()}`,
      Members: [{ Id: randomUUID(), UserId: userId, Role: 'OWNER', JoinedAt }],
    }
    circles[Id] = circle
    return c.json(circleView(backend, circle, userId))
  })

  routes.get('/circles/details/:id', c => {
    const { userId } = currentUser(c)
    const circle = circleForMember(backend, c.req.param('id'), userId)
    return c.json(viewFor(backend, userId)(circle))
  })

  routes.get('/circles/pending-invitations/:id', c => {
    const { userId } = currentUser(c)
    return c.json(circleView(backend, circleForMember(backend, c.req.param('id'), userId), userId).Invitations)
  })

  routes.put('/circles/:id', async c => {
    const { userId } = currentUser(c)
    const circle = circleForOwner(backend, c.req.param('id'), userId)
    Object.assign(circle, await body(c, circleChanges))
    return c.json(viewFor(backend, userId)(circle))
  })

  routes.delete('/circles/:id', c => {
    const { userId } = currentUser(c)
    const circle = circleForOwner(backend, c.req.param('id'), userId)
    for (const invitation of Object.values(invitationsOf(backend.db))) {
      if (invitation.CircleId === circle.Id) removeInvitation(backend, invitation)
    }
    for (const trip of Object.values(tripsOf(backend.db))) {
      if (trip.circleId === circle.Id) linkCircle(trip, null)
    }
    delete circles[circle.Id]
    alertCircle(backend, circle, {
      type: 'CIRCLE_DELETED',
      to: circle.Members.map(member => member.UserId),
      by: userId,
    })
    return done(c)
  })

  routes.delete('/circles-members', c => {
    const { userId } = currentUser(c)
    const { circleId, ids } = query(c, z.object({ circleId: z.string(), ids: idList }))
    const circle = circleForOwner(backend, circleId, userId)
    if (circle.Members.some(member => member.Role === 'OWNER' && ids.includes(member.Id))) {
      refuse(400, 'The owner of a Circle can’t be removed.')
    }
    alertCircle(backend, circle, { type: 'CIRCLE_MEMBER_REMOVED', to: removeMembers(backend, circle, ids), by: userId })
    return done(c)
  })

  routes.post('/circles-members/leave/:id', c => {
    const { userId } = currentUser(c)
    const circle = circleForMember(backend, c.req.param('id'), userId)
    if (circle.CreatedBy === userId) refuse(409, 'This is your own Circle. You can delete it in its settings.')
    removeMembers(
      backend,
      circle,
      circle.Members.filter(member => member.UserId === userId).map(member => member.Id),
    )
    leaveTripsOf(backend, circle.Id, userId)
    return done(c)
  })

  return routes
}
