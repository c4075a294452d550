/*
 * Keeps the stored circle invitations together with the alerts that announce them. Sending stamps
 * the invitation, renews its alert and writes the message; removing deletes both records. Claiming
 * later ties an invitation sent to a mere address to the account that turns out to hold it.
 * Invitation and alert are linked by the invitation's Code, which the alert stores as its
 * EntityId.
 */
import type { CircleInvitation } from '@/services/records/social'

import type { Backend, Database, Person } from '../../frame'
import { removeWhere, travellersWithoutAccount, tripsOf } from '../trips/store'
import { claimPlaces } from '../trips/travellers'
import { isMeant, isSameAddress } from './addresses'
import { alertCircle } from './alertCircle'
import { circleOf, isMember, type StoredCircle } from './circles'
import { notificationsOf } from './notify'
import { faceOf } from './profiles'
import { writeInvitation } from './writeInvitation'

export interface StoredInvitation {
  Id: string
  /** Secret code, sent to the invited person only. */
  Code: string
  CircleId: string
  InvitedByUserId: string
  /**
   * As given by the inviter; invitationView prefers it to the name in the account.
   */
  Name: string
  Email: string
  Phone: string
  ImageUrl: string
  Message: string
  /** Absent until the invited person has an account. */
  InvitedUserId?: string
  Status: 'PENDING' | 'ACCEPTED' | 'DECLINED'
  /**
   * ISO time in UTC of the latest sending, so resending moves it forward.
   */
  SentAt: string
}

export const invitationsOf = (db: Database) => db.collection<StoredInvitation>('circleInvitations')

export const pendingInvitations = (backend: Backend, circleId: string): StoredInvitation[] =>
  Object.values(invitationsOf(backend.db)).filter(one => one.CircleId === circleId && one.Status === 'PENDING')

/**
 * An unanswered invitation must not reveal whose address it is, except to the circle's owner and those who typed it.
 */
const knowsAddress = (backend: Backend, { CircleId, InvitedByUserId, Email }: StoredInvitation, viewerId: string) =>
  viewerId === InvitedByUserId ||
  viewerId === circleOf(backend, CircleId)?.CreatedBy ||
  // Lists of a trip match its travellers by this id.
  travellersWithoutAccount(backend.db).some(
    ({ tripId, email }) => isSameAddress(email, Email) && tripsOf(backend.db)[tripId]?.plannerId === viewerId,
  )

/**
 * Meant for pending invitations only, since the status is fixed. The name falls back from the
 * given one to the account's and then to the address, using the blanked values, so a hidden
 * address does not show up as the name. For the picture the account's comes first.
 */
export const invitationView = (backend: Backend, invitation: StoredInvitation, viewerId: string): CircleInvitation => {
  const { Id, Name, ImageUrl, InvitedUserId } = invitation
  const face = InvitedUserId ? faceOf(backend, InvitedUserId) : undefined
  const { Email, Phone } = knowsAddress(backend, invitation, viewerId) ? invitation : { Email: '', Phone: '' }
  return {
    Id,
    Name: Name || face?.Name || Email || Phone || 'Guest',
    Email,
    ImageUrl: face?.ImageUrl || ImageUrl,
    ...(InvitedUserId && { InvitedUserId }),
    Status: 'PENDING',
  }
}

/**
 * Alerts that have been answered are kept, since their ActionType is no longer null.
 */
const removeAlert = (backend: Backend, code: string) =>
  removeWhere(notificationsOf(backend.db), alert => alert.EntityId === code && alert.ActionType === null)

/**
 * The sender is always the original inviter, even when the circle's owner resends the invitation.
 */
const alertInvited = (backend: Backend, circle: StoredCircle, invitation: StoredInvitation, userId: string) =>
  alertCircle(backend, circle, {
    type: 'CIRCLE_INVITATION_SENT',
    to: [userId],
    by: invitation.InvitedByUserId,
    entityId: invitation.Code,
    data: { CircleId: circle.Id },
  })

export const writeCircleInvitation = (backend: Backend, circle: StoredCircle, invitation: StoredInvitation) =>
  writeInvitation(backend, {
    kind: 'circle-invite',
    to: { userId: invitation.InvitedUserId, email: invitation.Email, phone: invitation.Phone },
    by: invitation.InvitedByUserId,
    deed: `join the Circle “${circle.Name}”`,
    message: invitation.Message,
  })

/**
 * Used for the first sending and for reminders. The old alert has to go before the new one is
 * added: both carry the same code, so removing afterwards would delete the new one too.
 */
export const sendInvitation = (backend: Backend, circle: StoredCircle, invitation: StoredInvitation) => {
  invitation.SentAt = backend.now().toISOString()
  removeAlert(backend, invitation.Code)
  const userId = invitation.InvitedUserId
  // Without an account there is nobody to alert yet; claimInvitations makes up for it.
  if (userId) alertInvited(backend, circle, invitation, userId)
  writeCircleInvitation(backend, circle, invitation)
}

/**
 * The alert goes too, or the invited person could still try to answer a code that no longer
 * exists.
 */
export const removeInvitation = (backend: Backend, invitation: StoredInvitation) => {
  removeAlert(backend, invitation.Code)
  delete invitationsOf(backend.db)[invitation.Id]
}

/** Assigns invitations to circles and trips that were sent to an address before a user had verified it. */
export const claimInvitations = (backend: Backend, person: Person) => {
  claimPlaces(backend, person)
  // Collected before the loop, which deletes from the collection. Claimed invitations no longer
  // match, so calling this on every request does not alert twice.
  const unclaimed = Object.values(invitationsOf(backend.db)).filter(
    one => one.Status === 'PENDING' && !one.InvitedUserId && isMeant(backend, person, one.Email, one.Phone),
  )
  for (const invitation of unclaimed) {
    const circle = circleOf(backend, invitation.CircleId)
    // Looked up again for each invitation. If one was sent to the user's e-mail address and
    // another to the phone number for the same circle, the first is assigned and the second then
    // removed.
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
}
