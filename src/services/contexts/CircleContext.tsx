import { createContext, type ReactNode, useContext, useMemo } from 'react'

import { CircleService } from '@/services/api/CircleService'
import { NotificationActionType, useUpdateNotificationActionMutation } from '@/services/api/soicalApi'
import type {
  Circle,
  CircleCreateRequest,
  CircleInvitation,
  CircleInvitationRequest,
  CircleInvitee,
  CircleUpdateRequest,
  ContactRequest,
  NotificationAction,
  Page,
} from '@/services/records/social'
import { askPatiently, doOnce, isNotFound, isUnanswered } from '@/services/utils/failure'

import { type CircleAction, type CircleAttempt, type CircleState, circleReducer } from './circleReducer'
import { type ContextStore, createContextStore } from './createContextStore'
import { useContextStore } from './useContextStore'

const createCircleStore = () =>
  createContextStore<CircleState, CircleAction>({
    reducer: circleReducer,
    initial: {},
    flags: { isLoading: () => ({ type: 'TOGGLE_LOADING_STATUS' }) },
    clearing: { type: 'CLEAR_CIRCLE' },
  })

type Report = (action: NotificationAction) => Promise<unknown>

/** Sends a change. When its answer is lost, `find` looks whether it has arrived all the same. */
const settle = async <Result,>(send: () => Promise<Result>, find: () => Promise<Result | false | undefined>) => {
  try {
    return await send()
  } catch (error) {
    // Whoever removes somebody once more finds nobody left.
    const found = (isUnanswered(error) || isNotFound(error)) && (await askPatiently(find).catch(() => false as const))
    if (!found) throw error
    return found
  }
}

/** The same for a change that brings nothing back. */
const ensure = (send: () => Promise<unknown>, isDone: () => Promise<boolean>) =>
  settle<unknown>(send, isDone).then(() => undefined)

const EVER = new Date(0).toISOString()

const holdsNone = (records: { Id: string }[] | undefined, ids: string[]) => !records?.some(({ Id }) => ids.includes(Id))

const isInvited = ({ Name, Email, InvitedUserId }: CircleInvitee, invitations: CircleInvitation[]) =>
  invitations.some(one =>
    InvitedUserId ? one.InvitedUserId === InvitedUserId : Email ? one.Email === Email : one.Name === Name,
  )

const idsOf = ({ Records }: Page<Circle>) => Records.map(({ Id }) => Id)

/** The circle of an attempt, if it was made although nobody was told. */
const findMade = async ({ name, earlierIds }: CircleAttempt) =>
  (await CircleService.getCircles()).Records.find(
    ({ Id, Name, Members }) => Name === name && Members?.length === 1 && !earlierIds.includes(Id),
  )

const createOperations = ({ run, dispatch, read }: ContextStore<CircleState, CircleAction>, report: Report) => {
  const isGone = async (circleId: string) => holdsNone((await CircleService.getCircles()).Records, [circleId])

  const getCircles = () =>
    run(async commit => {
      const circles = await CircleService.getCircles()
      commit({ type: 'GET_CIRCLES_SUCCESS', payload: circles })
      return circles
    })

  return {
    getCircles,

    createCircle: ({ Name: name, ...photo }: CircleCreateRequest) =>
      run(async commit => {
        const last = read().circleAttempt
        const isAnotherTry = last?.name === name
        const attempt = isAnotherTry
          ? last
          : { name, earlierIds: idsOf(read().circles ?? (await CircleService.getCircles())) }
        commit({ type: 'TRY_CIRCLE', payload: attempt })
        const made = isAnotherTry ? await findMade(attempt) : undefined
        const circle = made
          ? // The photo may be another one by now.
            ((await CircleService.updateCircle(made.Id, photo)) ?? made)
          : await settle(
              () => CircleService.createCircle({ Name: name, ...photo }),
              () => findMade(attempt),
            )
        commit({ type: 'CREATE_CIRCLE_SUCCESS', payload: circle })
        return circle
      }),

    updateCircle: (circleId: string, request: CircleUpdateRequest) =>
      run(async commit => {
        const known = read().circles?.Records.find(({ Id }) => Id === circleId)
        const circle = await settle(
          () => CircleService.updateCircle(circleId, request),
          async () => {
            const changed = await CircleService.getCircleDetails(circleId)
            const hasPhoto = !request.FilePath || changed.ImageUrl !== known?.ImageUrl
            return hasPhoto && (!request.Name || changed.Name === request.Name) && changed
          },
        )
        if (!circle) return
        const { Name, ImageUrl } = circle
        const Dto = { ...(Name !== undefined && { Name }), ...(ImageUrl !== undefined && { ImageUrl }) }
        commit({ type: 'UPDATE_CIRCLE_SUCCESS', payload: { Id: circleId, Dto } })
      }),

    deleteCircle: (circleId: string) =>
      run(async commit => {
        await doOnce(
          () => CircleService.deleteCircle(circleId),
          () => isGone(circleId),
        )
        commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId })
      }),

    leaveCircle: (circleId: string) =>
      run(async commit => {
        await doOnce(
          () => CircleService.leaveCircleMembers(circleId),
          () => isGone(circleId),
        )
        commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId })
      }),

    deleteCircleMembers: (CircleId: string, Ids: string[]) =>
      run(async commit => {
        await ensure(
          () => CircleService.deleteCircleMembers({ circleId: CircleId, ids: Ids }),
          async () => holdsNone((await CircleService.getCircleDetails(CircleId)).Members, Ids),
        )
        commit({ type: 'DELETE_CIRCLE_MEMBERS_SUCCESS', payload: { CircleId, Ids } })
      }),

    createContact: (contact: ContactRequest) =>
      run(() =>
        ensure(
          () => CircleService.createContact(contact),
          async () =>
            (await CircleService.getContacts()).Records.some(
              ({ Name, Email, Phone }) =>
                Name === contact.Name.trim() && Email === contact.Email && Phone === contact.Phone,
            ),
        ),
      ),

    getContacts: () =>
      run(async commit => {
        const contacts = await CircleService.getContacts()
        commit({ type: 'GET_CONTACTS_SUCCESS', payload: contacts })
        return contacts
      }),

    createCircleInvitation: (request: CircleInvitationRequest) =>
      run(async commit => {
        const circleId = request.CircleId
        const known = read().circles?.Records.find(({ Id }) => Id === circleId)?.Invitations ?? []
        await ensure(
          () => CircleService.createCircleInvitation(request),
          async () => {
            const waiting = await CircleService.getCirclePendingInvitations(circleId)
            // Who was invited before proves nothing about this time.
            return waiting.length > known.length && request.Invitations.every(one => isInvited(one, waiting))
          },
        )
        // The invitations are out; a list that could not be read again must not make people send them twice.
        const invitations = await CircleService.getCirclePendingInvitations(circleId).catch(() => undefined)
        if (invitations) commit({ type: 'CREATE_CIRCLE_INVITATION_SUCCESS', payload: { circleId, invitations } })
      }),

    resendCircleInvitations: (Ids: string[]) => run(() => CircleService.resendCircleInvitations({ Ids })),

    deleteCircleInvitations: (CircleId: string, Ids: string[]) =>
      run(async commit => {
        await ensure(
          () => CircleService.deleteCircleInvitations(Ids),
          async () => holdsNone(await CircleService.getCirclePendingInvitations(CircleId), Ids),
        )
        commit({ type: 'DELETE_CIRCLE_INVITATIONS_SUCCESS', payload: { CircleId, Ids } })
      }),

    /** Fails only when the service has refused. What follows an accepted answer can't undo it. */
    acceptCircleInvitation: (code: string, circleId: string) =>
      run(async commit => {
        await ensure(
          () => CircleService.acceptCircleInvitation(code),
          // Only members may see it.
          async () => Boolean(await CircleService.getCircleDetails(circleId)),
        )
        const [circleDetails] = await Promise.all([
          CircleService.getCircleDetails(circleId).catch(() => undefined),
          report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_ACCEPTED }),
        ])
        commit({ type: 'ACCEPT_CIRCLE_INVITATION_SUCCESS', payload: { code, circleDetails } })
        if (!circleDetails) await getCircles().catch(() => undefined)
      }),

    declineCircleInvitation: (code: string, _circleId?: string) =>
      run(async commit => {
        await ensure(
          () => CircleService.declineCircleInvitation(code),
          async () => {
            const { Records } = await CircleService.getCircleInvites({ date: EVER, IncludeMembers: false })
            return !Records.some(({ InvitationCode }) => InvitationCode === code)
          },
        )
        await report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_DECLINED })
        commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
      }),

    /** Invitations received since a time, in ISO form. */
    getCircleInvites: (date: string) =>
      run(async commit => {
        const invites = await CircleService.getCircleInvites({ date, IncludeMembers: true })
        commit({ type: 'GET_CIRCLE_INVITES_SUCCESS', payload: invites })
        return invites
      }),

    getCircleInvitesNumber: (date: string) =>
      run(async commit => {
        const invites = await CircleService.getCircleInvites({ date, IncludeMembers: true })
        commit({ type: 'GET_CIRCLE_INVITES_NUMBER_SUCCESS', payload: invites })
        return invites
      }),

    setCurrentCircleDetails: (circle: Circle | null | undefined) =>
      dispatch({ type: 'SET_CURRENT_CIRCLE_DETAILS', payload: circle }),
    /** Puts a circle that a screen has loaded by itself in the list, in the place of an older record. */
    keepCircle: (circle: Circle) => dispatch({ type: 'KEEP_CIRCLE', payload: circle }),
    clearNewCreatedCircle: () => dispatch({ type: 'CLEAR_CREATE_CIRCLE_INVITATION' }),
    clearCircle: () => dispatch({ type: 'CLEAR_CIRCLE' }),
    changeCircleDetailsMembersTab: (tab: number) =>
      dispatch({ type: 'CHANGE_CIRCLE_DETAILS_MEMBER_TAB', payload: tab }),
    isEditCircleMembers: (isEditing: boolean) => dispatch({ type: 'TOGGLE_MEMBERS_EDIT', payload: isEditing }),
  }
}

type CircleContextValue = CircleState & ReturnType<typeof createOperations>

const CircleContext = createContext<CircleContextValue | null>(null)

/** Holds the person's circles, contacts and received invitations until sign-out. */
export const CircleProvider = ({ children }: { children: ReactNode }) => {
  const [updateNotificationAction] = useUpdateNotificationActionMutation()
  const [state, store] = useContextStore(createCircleStore)

  // Screens load their data anew when an operation changes, so it must stay the same.
  const operations = useMemo(
    () =>
      createOperations(store, async action => {
        const { error } = await updateNotificationAction(action)
        if (error) console.warn('The answer to an invitation could not be noted on its alert:', error)
      }),
    [store, updateNotificationAction],
  )

  return <CircleContext value={{ ...state, ...operations }}>{children}</CircleContext>
}

export const useCircleContext = () => {
  const context = useContext(CircleContext)
  if (!context) throw new Error('useCircleContext has to be used within CircleProvider')
  return context
}
