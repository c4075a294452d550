import { CircleService } from '@/services/api/CircleService'
import {
  type Circle,
  type CircleInvitationRequest,
  type CircleInvitee,
  type NotificationAction,
  NotificationActionType,
} from '@/services/records/social'
import { sendWithCheck } from '@/services/utils/changes'
import { isNotFound, statusOf } from '@/services/utils/failure'

import { type CircleStore, containsNone, getCircleIds, loadCircles } from './circleOperations'
import type { CircleAction } from './circleReducer'

type Report = (action: NotificationAction) => Promise<unknown>

const EPOCH = new Date(0).toISOString()

const isInvited = ({ Name, Email, Phone, InvitedUserId }: CircleInvitee, { Members = [], Invitations = [] }: Circle) =>
  (InvitedUserId !== undefined && Members.some(({ UserId }) => UserId === InvitedUserId)) ||
  Invitations.some(
    one =>
      (InvitedUserId !== undefined && one.InvitedUserId === InvitedUserId) ||
      // Stored invitations may lack the email address; without a name they have the phone number as name.
      (Email && one.Email ? one.Email === Email : one.Name === (Name || Phone)),
  )

/** Codes of answered invitations, which a stale list may still contain. */
const answered = new Set<string>()

/** Removes an invitation that was withdrawn or answered on another device. */
const dropIfGone = (code: string, commit: (action: CircleAction) => void) => (error: unknown) => {
  if (isNotFound(error) || statusOf(error) === 409) {
    commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
  } else answered.delete(code)
  throw error
}

/** Home and the circles tab keep separate lists, each since its last visit. */
const loadInvites = (
  store: CircleStore,
  date: string,
  type: 'GET_CIRCLE_INVITES_SUCCESS' | 'GET_CIRCLE_INVITES_NUMBER_SUCCESS',
) =>
  store.load(
    async () => {
      const { Records, ...page } = await CircleService.getCircleInvites({ date, IncludeMembers: true })
      return { ...page, Records: Records.filter(({ InvitationCode }) => !answered.has(InvitationCode)) }
    },
    payload => ({ type, payload }),
  )

export const createInvitationOperations = (store: CircleStore, report: Report) => ({
  createCircleInvitation: (request: CircleInvitationRequest) =>
    store.run(async commit => {
      const circleId = request.CircleId
      const known = store.read().circles?.Records.find(({ Id }) => Id === circleId)?.Invitations ?? []
      const send = () => CircleService.createCircleInvitation(request)
      await sendWithCheck(send, async () => {
        const circle = await CircleService.getCircleDetails(circleId)
        const isNew = circle.Invitations?.some(({ Id }) => known.every(one => one.Id !== Id))
        // An earlier invitation to the same person doesn't prove that this one was sent.
        if (!isNew || !request.Invitations.every(one => isInvited(one, circle))) await send()
        return true
      })
      // The invitations were sent, so a failed reload must not report an error.
      const invitations = await CircleService.getCirclePendingInvitations(circleId).catch(() => undefined)
      if (invitations) commit({ type: 'CREATE_CIRCLE_INVITATION_SUCCESS', payload: { circleId, invitations } })
    }),

  resendCircleInvitations: (Ids: string[]) => store.run(() => CircleService.resendCircleInvitations({ Ids })),

  deleteCircleInvitations: (CircleId: string, Ids: string[]) =>
    store.run(async commit => {
      await sendWithCheck(
        () => CircleService.deleteCircleInvitations(Ids),
        async () => containsNone(await CircleService.getCirclePendingInvitations(CircleId), Ids),
      )
      commit({ type: 'DELETE_CIRCLE_INVITATIONS_SUCCESS', payload: { CircleId, Ids } })
    }),

  /** Rejects only if the answer itself was refused, whatever fails afterwards. */
  acceptCircleInvitation: (code: string, circleId: string) =>
    store.run(async commit => {
      answered.add(code)
      await sendWithCheck(
        () => CircleService.acceptCircleInvitation(code),
        async () => (await getCircleIds()).includes(circleId),
      ).catch(dropIfGone(code, commit))
      const [circleDetails] = await Promise.all([
        CircleService.getCircleDetails(circleId).catch(() => undefined),
        report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_ACCEPTED }),
      ])
      commit({ type: 'ACCEPT_CIRCLE_INVITATION_SUCCESS', payload: { code, circleDetails } })
      if (!circleDetails) await loadCircles(store).catch(() => undefined)
    }),

  declineCircleInvitation: (code: string, _circleId?: string) =>
    store.run(async commit => {
      answered.add(code)
      await sendWithCheck(
        () => CircleService.declineCircleInvitation(code),
        async () => {
          const { Records } = await CircleService.getCircleInvites({ date: EPOCH, IncludeMembers: false })
          return !Records.some(({ InvitationCode }) => InvitationCode === code)
        },
      ).catch(dropIfGone(code, commit))
      await report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_DECLINED })
      commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
    }),

  /** Invitations since an ISO time. */
  getCircleInvites: (date: string) => loadInvites(store, date, 'GET_CIRCLE_INVITES_SUCCESS'),
  getCircleInvitesNumber: (date: string) => loadInvites(store, date, 'GET_CIRCLE_INVITES_NUMBER_SUCCESS'),
})
