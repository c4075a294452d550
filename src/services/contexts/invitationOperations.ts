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

import { type CircleStore, holdsNone, loadCircles } from './circleOperations'
import type { CircleAction } from './circleReducer'

type Report = (action: NotificationAction) => Promise<unknown>

const EVER = new Date(0).toISOString()

const isThere = ({ Name, Email, Phone, InvitedUserId }: CircleInvitee, { Members = [], Invitations = [] }: Circle) =>
  (InvitedUserId !== undefined && Members.some(({ UserId }) => UserId === InvitedUserId)) ||
  Invitations.some(
    one =>
      (InvitedUserId !== undefined && one.InvitedUserId === InvitedUserId) ||
      // An invitation without a name shows what else is known.
      (Email ? one.Email === Email : one.Name === (Name || Phone)),
  )

/** Codes of invitations that are being answered, or have been: a list from before still has them. */
const answered = new Set<string>()

/** An invitation that was taken back, or answered elsewhere, isn't offered again. */
const dropWhenOver = (code: string, commit: (action: CircleAction) => void) => (error: unknown) => {
  if (isNotFound(error) || statusOf(error) === 409) {
    commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
  } else answered.delete(code)
  throw error
}

/** Home and the circles tab look at them apart, each from the time when people last looked there. */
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

/** Whom people want in their circles, and the circles that want them. */
export const createInvitationOperations = (store: CircleStore, report: Report) => ({
  createCircleInvitation: (request: CircleInvitationRequest) =>
    store.run(async commit => {
      const circleId = request.CircleId
      const known = store.read().circles?.Records.find(({ Id }) => Id === circleId)?.Invitations ?? []
      const send = () => CircleService.createCircleInvitation(request)
      await sendWithCheck(send, async () => {
        const circle = await CircleService.getCircleDetails(circleId)
        const isNew = circle.Invitations?.some(({ Id }) => known.every(one => one.Id !== Id))
        // An earlier invitation proves nothing about this time, and people may be reminded twice.
        if (!isNew || !request.Invitations.every(one => isThere(one, circle))) await send()
        return true
      })
      // The invitations are out; a list that could not be read again must not make people send them twice.
      const invitations = await CircleService.getCirclePendingInvitations(circleId).catch(() => undefined)
      if (invitations) commit({ type: 'CREATE_CIRCLE_INVITATION_SUCCESS', payload: { circleId, invitations } })
    }),

  resendCircleInvitations: (Ids: string[]) => store.run(() => CircleService.resendCircleInvitations({ Ids })),

  deleteCircleInvitations: (CircleId: string, Ids: string[]) =>
    store.run(async commit => {
      await sendWithCheck(
        () => CircleService.deleteCircleInvitations(Ids),
        async () => holdsNone(await CircleService.getCirclePendingInvitations(CircleId), Ids),
      )
      commit({ type: 'DELETE_CIRCLE_INVITATIONS_SUCCESS', payload: { CircleId, Ids } })
    }),

  /** Fails only when the service has refused. What follows an accepted answer can't undo it. */
  acceptCircleInvitation: (code: string, circleId: string) =>
    store.run(async commit => {
      answered.add(code)
      await sendWithCheck(
        () => CircleService.acceptCircleInvitation(code),
        // Only members may see it.
        async () => Boolean(await CircleService.getCircleDetails(circleId)),
      ).catch(dropWhenOver(code, commit))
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
          const { Records } = await CircleService.getCircleInvites({ date: EVER, IncludeMembers: false })
          return !Records.some(({ InvitationCode }) => InvitationCode === code)
        },
      ).catch(dropWhenOver(code, commit))
      await report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_DECLINED })
      commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
    }),

  /** Invitations received since a time, in ISO form. */
  getCircleInvites: (date: string) => loadInvites(store, date, 'GET_CIRCLE_INVITES_SUCCESS'),
  getCircleInvitesNumber: (date: string) => loadInvites(store, date, 'GET_CIRCLE_INVITES_NUMBER_SUCCESS'),
})
