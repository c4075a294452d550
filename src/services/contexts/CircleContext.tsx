import { createContext, type ReactNode, useContext, useMemo } from 'react'

import { CircleService } from '@/services/api/CircleService'
import { NotificationActionType, useUpdateNotificationActionMutation } from '@/services/api/soicalApi'
import type {
  Circle,
  CircleCreateRequest,
  CircleInvitationRequest,
  CircleUpdateRequest,
  ContactRequest,
  NotificationAction,
} from '@/services/records/social'

import { type CircleAction, circleReducer, type CircleState } from './circleReducer'
import { createContextStore, type ContextStore } from './createContextStore'
import { useContextStore } from './useContextStore'

const createCircleStore = () =>
  createContextStore<CircleState, CircleAction>({
    reducer: circleReducer,
    initial: {},
    flags: { isLoading: () => ({ type: 'TOGGLE_LOADING_STATUS' }) },
    clearing: { type: 'CLEAR_CIRCLE' },
  })

type Report = (action: NotificationAction) => Promise<unknown>

const createOperations = ({ run, dispatch }: ContextStore<CircleState, CircleAction>, report: Report) => {
  const getCircles = () =>
    run(async commit => {
      const circles = await CircleService.getCircles()
      commit({ type: 'GET_CIRCLES_SUCCESS', payload: circles })
      return circles
    })

  return {
    getCircles,

    createCircle: (request: CircleCreateRequest) =>
      run(async commit => {
        const circle = await CircleService.createCircle(request)
        commit({ type: 'CREATE_CIRCLE_SUCCESS', payload: circle })
        return circle
      }),

    updateCircle: (circleId: string, request: CircleUpdateRequest) =>
      run(async commit => {
        const circle = await CircleService.updateCircle(circleId, request)
        if (!circle) return
        const { Name, ImageUrl } = circle
        const Dto = { ...(Name !== undefined && { Name }), ...(ImageUrl !== undefined && { ImageUrl }) }
        commit({ type: 'UPDATE_CIRCLE_SUCCESS', payload: { Id: circleId, Dto } })
      }),

    deleteCircle: (circleId: string) =>
      run(async commit => {
        await CircleService.deleteCircle(circleId)
        commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId })
      }),

    leaveCircle: (circleId: string) =>
      run(async commit => {
        await CircleService.leaveCircleMembers(circleId)
        commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId })
      }),

    deleteCircleMembers: (CircleId: string, Ids: string[]) =>
      run(async commit => {
        await CircleService.deleteCircleMembers({ circleId: CircleId, ids: Ids })
        commit({ type: 'DELETE_CIRCLE_MEMBERS_SUCCESS', payload: { CircleId, Ids } })
      }),

    createContact: (contact: ContactRequest) => run(() => CircleService.createContact(contact)),

    getContacts: () =>
      run(async commit => {
        const contacts = await CircleService.getContacts()
        commit({ type: 'GET_CONTACTS_SUCCESS', payload: contacts })
        return contacts
      }),

    createCircleInvitation: (request: CircleInvitationRequest) =>
      run(async commit => {
        await CircleService.createCircleInvitation(request)
        const circleId = request.CircleId
        // The invitations are out; a list that could not be read again must not make people send them twice.
        const invitations = await CircleService.getCirclePendingInvitations(circleId).catch(() => undefined)
        if (invitations) commit({ type: 'CREATE_CIRCLE_INVITATION_SUCCESS', payload: { circleId, invitations } })
      }),

    resendCircleInvitations: (Ids: string[]) => run(() => CircleService.resendCircleInvitations({ Ids })),

    deleteCircleInvitations: (CircleId: string, Ids: string[]) =>
      run(async commit => {
        await CircleService.deleteCircleInvitations(Ids)
        commit({ type: 'DELETE_CIRCLE_INVITATIONS_SUCCESS', payload: { CircleId, Ids } })
      }),

    /** Fails only when the service has refused. What follows an accepted answer can't undo it. */
    acceptCircleInvitation: (code: string, circleId: string) =>
      run(async commit => {
        await CircleService.acceptCircleInvitation(code)
        const [circleDetails] = await Promise.all([
          CircleService.getCircleDetails(circleId).catch(() => undefined),
          report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_ACCEPTED }),
        ])
        commit({ type: 'ACCEPT_CIRCLE_INVITATION_SUCCESS', payload: { code, circleDetails } })
        if (!circleDetails) await getCircles().catch(() => undefined)
      }),

    declineCircleInvitation: (code: string, _circleId?: string) =>
      run(async commit => {
        await CircleService.declineCircleInvitation(code)
        await report({ Code: code, Action: NotificationActionType.CIRCLE_INVITATION_DECLINED })
        commit({ type: 'DECLINE_CIRCLE_INVITATION_SUCCESS', payload: { code } })
      }),

    /** Invitations received since a time, in ISO form. */
    getCircleInvites: (date: string) =>
      run(async commit => {
        const invites = await CircleService.getCircleInvites({ date, IncludeMembers: true })
        commit({ type: 'GET_CIRCLE_INVITES_SUCCESS', payload: invites })
      }),

    getCircleInvitesNumber: (date: string) =>
      run(async commit => {
        const invites = await CircleService.getCircleInvites({ date, IncludeMembers: true })
        commit({ type: 'GET_CIRCLE_INVITES_NUMBER_SUCCESS', payload: invites })
      }),

    setCurrentCircleDetails: (circle: Circle | null | undefined) =>
      dispatch({ type: 'SET_CURRENT_CIRCLE_DETAILS', payload: circle }),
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
