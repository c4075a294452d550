/*
 * Serves the HTTP routes for listing, sending, resending, withdrawing and answering circle
 * invitations. Sending turns each invitee into a stored record and leaves the time stamp, alert
 * and message to sendInvitation. Listing and answering first call claimInvitations, because they
 * recognise the invited person by InvitedUserId alone. The handlers share one collection keyed by
 * Id, whereas an answer finds its invitation by Code.
 */
import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import { type CircleInvite, NotificationActionType, type Page } from '@/services/records/social'

import { type Backend, body, currentUser, done, idList, optionalText, type Person, query, refuse } from '../../frame'
import { holderOf, isSameAddress } from './addresses'
import { alertCircle } from './alertCircle'
import { circleForMember, circleForOwner, circleOf, isMember } from './circles'
import {
  claimInvitations,
  invitationsOf,
  pendingInvitations,
  removeInvitation,
  type StoredInvitation,
  sendInvitation,
  writeCircleInvitation,
} from './invitations'
import { answerAlerts } from './notify'
import { faceOf, profileOf } from './profiles'
import { storedPhoto } from './storedPhoto'

const text = optionalText(5000)

/**
 * A picture that fails validation is replaced instead of failing the whole request. That an
 * invitee can be reached at all is checked in the handler, not here.
 */
const invitee = z.object({
  Name: text,
  Email: text,
  Phone: text,
  ImageUrl: storedPhoto.nullish().catch(''),
  InvitedUserId: z.string().nullish(),
})

const request = z.object({
  CircleId: z.string(),
  Message: text,
  Invitations: z.array(invitee).min(1, 'Please choose somebody to invite.').max(200),
})

export const invitationRoutes = (backend: Backend) => {
  const routes = new Hono()
  const invitations = invitationsOf(backend.db)

  routes.get('/circles/invites', c => {
    const person = currentUser(c)
    const { date } = query(c, z.object({ date: z.iso.datetime({ offset: true }).optional() }))
    // Must run before the filter below, which misses invitations that were sent to an address and
    // have no InvitedUserId yet.
    claimInvitations(backend, person)
    // Brought into the same UTC form as SentAt, so that comparing the strings compares the times:
    // 2030-05-01T10:00:00+02:00 becomes 2030-05-01T08:00:00.000Z.
    const since = date ? new Date(date).toISOString() : ''
    const page: Page<CircleInvite> = { Records: [] }
    const waiting = Object.values(invitations)
      .filter(one => one.InvitedUserId === person.userId && one.Status === 'PENDING' && one.SentAt >= since)
      .sort((one, other) => other.SentAt.localeCompare(one.SentAt))
    for (const { Code, CircleId, InvitedByUserId } of waiting) {
      const circle = circleOf(backend, CircleId)
      // An invitation can outlast its circle; it is then left out of the list.
      if (!circle) continue
      const inviter = faceOf(backend, InvitedByUserId)
      page.Records.push({
        InvitationCode: Code,
        CircleId,
        CircleName: circle.Name,
        InvitedByUserId,
        InvitedByName: inviter.Name,
        InvitedByImageUrl: inviter.ImageUrl,
        Members: circle.Members.map(({ UserId }) => ({ UserId, ...faceOf(backend, UserId) })),
      })
    }
    return c.json(page)
  })

  // Whether both invitations are for the same person, by account, e-mail address or phone number.
  // The check for undefined keeps two invitations without an account from matching each other.
  const isFor = (invitation: StoredInvitation, one: StoredInvitation) =>
    (one.InvitedUserId !== undefined && invitation.InvitedUserId === one.InvitedUserId) ||
    isSameAddress(invitation.Email, one.Email) ||
    isSameAddress(invitation.Phone, one.Phone)

  routes.post('/circles-invitations', async c => {
    const { userId } = currentUser(c)
    const { CircleId, Message, Invitations } = await body(c, request)
    const circle = circleForMember(backend, CircleId, userId)

    // Invitees without any address or account are dropped silently. Of three with one such entry,
    // two are invited; the request fails only if nobody is left.
    const reachable = Invitations.filter(one => one.Email || one.Phone || one.InvitedUserId)
    if (!reachable.length) refuse(400, 'Please enter an e-mail address or a phone number.')
    // InvitedUserId is taken out of the spread, so an id from the request is stored only if it
    // belongs to a confirmed account. Otherwise the holder of the address is used, or the key
    // stays absent. SentAt is set by sendInvitation.
    const invited = reachable.map(({ InvitedUserId, ImageUrl, ...invitation }): StoredInvitation => {
      const isPerson = InvitedUserId && profileOf(backend, InvitedUserId)
      const account = isPerson ? InvitedUserId : holderOf(backend, invitation.Email, invitation.Phone)
      return {
        ...invitation,
        Id: randomUUID(),
        Code: randomUUID(),
        CircleId,
        InvitedByUserId: userId,
        ImageUrl: ImageUrl ?? '',
        Message,
        ...(account && { InvitedUserId: account }),
        Status: 'PENDING',
        SentAt: '',
      }
    })
    for (const invitation of invited) {
      // Someone who is a member already gets the message, but no invitation is stored and no alert
      // is made.
      if (invitation.InvitedUserId && isMember(circle, invitation.InvitedUserId)) {
        writeCircleInvitation(backend, circle, invitation)
        continue
      }
      // A repeated invitation is sent as a reminder of the first one.
      const earlier = pendingInvitations(backend, CircleId).find(one => isFor(invitation, one))
      // The earlier record keeps its Id, Code and Message, and the new one is discarded. This also
      // covers an address entered twice in one request, since the first entry is stored before the
      // second is looked up.
      const current = earlier ?? invitation
      invitations[current.Id] = current
      sendInvitation(backend, circle, current)
    }
    return done(c)
  })

  /** The pending ones of these invitations, if the user owns all their circles; otherwise responds with an error. */
  const ownInvitations = (ids: string[], userId: string) => {
    // An unknown id ends the request here, before the callers have sent or removed anything.
    const found = ids.map(id => invitations[id] ?? refuse(404, 'This invitation no longer exists.'))
    // Ownership is checked before the status, so only an owner learns that an invitation has been
    // answered.
    for (const invitation of found) circleForOwner(backend, invitation.CircleId, userId)
    const waiting = found.filter(({ Status }) => Status === 'PENDING')
    // In a mixed list the answered ones are skipped: one pending and one accepted give just the
    // pending one, the accepted one alone gives 409. An empty list passes.
    if (found.length > 0 && waiting.length === 0) refuse(409, 'This invitation has been answered already.')
    return waiting
  }

  routes.post('/circles-invitations/resend', async c => {
    const { userId } = currentUser(c)
    const { Ids } = await body(c, z.object({ Ids: z.array(z.string()).max(200) }))
    for (const invitation of ownInvitations(Ids, userId)) {
      sendInvitation(backend, circleForOwner(backend, invitation.CircleId, userId), invitation)
    }
    return done(c)
  })

  routes.delete('/circles-invitations', c => {
    const { userId } = currentUser(c)
    const { ids } = query(c, z.object({ ids: idList }))
    for (const invitation of ownInvitations(ids, userId)) removeInvitation(backend, invitation)
    return done(c)
  })

  // Records the answer, adds the membership on acceptance and tells the inviter. Claiming comes
  // first so that an invitation sent to an address carries the user's id. Claiming can also remove
  // the invitation, for example if the user is a member already, and the code then gives 404.
  const respond = (code: string, person: Person, Status: 'ACCEPTED' | 'DECLINED') => {
    claimInvitations(backend, person)
    const invitation =
      Object.values(invitations).find(one => one.Code === code) ?? refuse(404, 'This invitation is no longer valid.')
    if (invitation.InvitedUserId !== person.userId) refuse(403, 'This invitation is for somebody else.')
    // The client may retry after a lost response.
    if (invitation.Status === Status) return
    // An answer is final: declining after accepting ends here, while accepting twice has returned
    // above.
    if (invitation.Status !== 'PENDING') refuse(409, 'You have already answered this invitation.')
    // Looked up before the status changes, so that a missing circle leaves the invitation pending.
    const circle = circleOf(backend, invitation.CircleId) ?? refuse(404, 'This Circle no longer exists.')

    invitation.Status = Status
    const hasAccepted = Status === 'ACCEPTED'
    // The user may have become a member since the invitation was sent and must not be listed
    // twice.
    if (hasAccepted && !isMember(circle, person.userId)) {
      const JoinedAt = backend.now().toISOString()
      circle.Members.push({ Id: randomUUID(), UserId: person.userId, Role: 'MEMBER', JoinedAt })
    }
    answerAlerts(
      backend,
      person.userId,
      code,
      NotificationActionType[hasAccepted ? 'CIRCLE_INVITATION_ACCEPTED' : 'CIRCLE_INVITATION_DECLINED'],
    )
    // The reply goes to whoever sent the invitation, who need not be the circle's owner. The
    // default text for this type is about accepting, so declining brings its own.
    alertCircle(backend, circle, {
      type: 'CIRCLE_INVITATION_REPLY',
      to: [invitation.InvitedByUserId],
      by: person.userId,
      data: { CircleId: circle.Id },
      body: hasAccepted ? undefined : 'declined your invitation to',
    })
  }

  routes.post('/circles-invitations/accept/:code', c => {
    respond(c.req.param('code'), currentUser(c), 'ACCEPTED')
    return done(c)
  })

  routes.post('/circles-invitations/decline/:code', c => {
    respond(c.req.param('code'), currentUser(c), 'DECLINED')
    return done(c)
  })

  return routes
}
