import type { CircleInvitation } from '@/services/records/social'

import type { Backend, Database, Person } from '../../frame'
import { removeWhere } from '../trips/store'
import { holderOf } from './addresses'
import { alertCircle } from './alertCircle'
import { circleOf, isMember, type StoredCircle } from './circles'
import { notificationsOf } from './notify'
import { faceOf } from './profiles'
import { writeInvitation } from './writeInvitation'

export interface StoredInvitation {
  Id: string
  /** Known to the invited person only. */
  Code: string
  CircleId: string
  InvitedByUserId: string
  Name: string
  Email: string
  Phone: string
  ImageUrl: string
  Message: string
  /** Absent until the invited person has an account. */
  InvitedUserId?: string
  Status: 'PENDING' | 'ACCEPTED' | 'DECLINED'
  SentAt: string
}

export const invitationsOf = (db: Database) => db.collection<StoredInvitation>('circleInvitations')

export const pendingInvitations = (backend: Backend, circleId: string): StoredInvitation[] =>
  Object.values(invitationsOf(backend.db)).filter(one => one.CircleId === circleId && one.Status === 'PENDING')

export const invitationView = (backend: Backend, invitation: StoredInvitation): CircleInvitation => {
  const { Id, Name, Email, ImageUrl, InvitedUserId } = invitation
  const face = InvitedUserId ? faceOf(backend, InvitedUserId) : undefined
  return {
    Id,
    Name: Name || face?.Name || Email || invitation.Phone,
    Email,
    ImageUrl: face?.ImageUrl || ImageUrl,
    ...(InvitedUserId && { InvitedUserId }),
    Status: 'PENDING',
  }
}

const removeAlert = (backend: Backend, code: string) =>
  removeWhere(notificationsOf(backend.db), alert => alert.EntityId === code && alert.ActionType === null)

const alertInvited = (backend: Backend, circle: StoredCircle, invitation: StoredInvitation, userId: string) =>
  alertCircle(backend, circle, {
    type: 'CIRCLE_INVITATION_SENT',
    to: [userId],
    by: invitation.InvitedByUserId,
    entityId: invitation.Code,
    data: { CircleId: circle.Id },
  })

/** Tells the invited person, in the app and by message. Also the way to remind them. */
export const sendInvitation = (backend: Backend, circle: StoredCircle, invitation: StoredInvitation) => {
  invitation.SentAt = backend.now().toISOString()
  removeAlert(backend, invitation.Code)
  const userId = invitation.InvitedUserId
  if (userId) alertInvited(backend, circle, invitation, userId)
  writeInvitation(backend, {
    kind: 'circle-invite',
    to: { userId, email: invitation.Email, phone: invitation.Phone },
    by: invitation.InvitedByUserId,
    deed: `join the Circle “${circle.Name}”`,
    message: invitation.Message,
  })
}

export const removeInvitation = (backend: Backend, invitation: StoredInvitation) => {
  removeAlert(backend, invitation.Code)
  delete invitationsOf(backend.db)[invitation.Id]
}

/**
 * Gives people the invitations that were sent to their address before they had an account, or before they had proved
 * that it is theirs. Tells whether there were any.
 */
export const claimInvitations = (backend: Backend, person: Person): boolean => {
  const unclaimed = Object.values(invitationsOf(backend.db)).filter(
    one => one.Status === 'PENDING' && !one.InvitedUserId && holderOf(backend, one.Email, one.Phone) === person.userId,
  )
  for (const invitation of unclaimed) {
    const circle = circleOf(backend, invitation.CircleId)
    const isInvitedAlready = pendingInvitations(backend, invitation.CircleId).some(
      one => one.InvitedUserId === person.userId,
    )
    if (!circle || isMember(circle, person.userId) || isInvitedAlready) {
      removeInvitation(backend, invitation)
      continue
    }
    invitation.InvitedUserId = person.userId
    alertInvited(backend, circle, invitation, person.userId)
  }
  return unclaimed.length > 0
}
