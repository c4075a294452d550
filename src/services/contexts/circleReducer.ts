import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

import type { Circle, CircleInvitation, CircleInvite, Contact, ContactRequest, Page } from '@/services/records/social'

/** State that the next attempt needs to find a circle created with a lost response. */
export type CircleAttempt = {
  /** Names of all attempts, since the user may change the name. */
  names: string[]
  /** Ids of the circles before the first attempt. */
  earlierIds: string[]
}

export interface CircleState {
  isLoading?: boolean
  /** Number of the current creation. Requests of earlier ones may still run. */
  creation?: number
  /** The current creation has been sent and can't be cancelled. */
  isCreating?: boolean
  circles?: Page<Circle>
  /** The new circle, until the circles tab has shown its welcome sheet. */
  newCircle?: Circle
  /** Set while the outcome of a creation is unknown. */
  circleAttempt?: CircleAttempt
  contact?: Page<Contact>
  currentCircleDetails?: Circle | null
  /** Received invitations, for the sheet on Home. */
  invites?: Page<CircleInvite>
  /** Received invitations, for the count on the circles tab. */
  invitesNumber?: Page<CircleInvite>
  /** Tab of the member list: 1 members, 2 invited. */
  activeTab?: number
  edit?: boolean
}

type CircleItems = { CircleId: string; Ids: string[] }

export type CircleAction =
  | { type: 'TOGGLE_LOADING_STATUS' | 'CLEAR_CREATE_CIRCLE_INVITATION' | 'CLEAR_CIRCLE' }
  | { type: 'TOGGLE_MEMBERS_EDIT'; payload: boolean }
  | { type: 'CHANGE_CIRCLE_DETAILS_MEMBER_TAB'; payload: number }
  | { type: 'START_CREATION'; payload: number | undefined }
  | { type: 'SET_CIRCLE_ATTEMPT'; payload: CircleAttempt }
  | { type: 'CREATE_CIRCLE_SUCCESS'; payload: Circle }
  | { type: 'GET_CONTACTS_SUCCESS'; payload: Page<Contact> }
  | { type: 'UPDATE_CONTACT_SUCCESS'; payload: Pick<Contact, 'Id'> & ContactRequest }
  | { type: 'GET_CIRCLES_SUCCESS'; payload: Page<Circle> }
  | { type: 'SET_CURRENT_CIRCLE_DETAILS'; payload: Circle | null | undefined }
  | { type: 'UPSERT_CIRCLE'; payload: Circle }
  | { type: 'UPDATE_CIRCLE_SUCCESS'; payload: { Id: string; Dto: Partial<Pick<Circle, 'Name' | 'ImageUrl'>> } }
  | { type: 'DELETE_CIRCLE_SUCCESS'; payload: string }
  | { type: 'DELETE_CIRCLE_MEMBERS_SUCCESS' | 'DELETE_CIRCLE_INVITATIONS_SUCCESS'; payload: CircleItems }
  | { type: 'CREATE_CIRCLE_INVITATION_SUCCESS'; payload: { circleId: string; invitations: CircleInvitation[] } }
  | { type: 'ACCEPT_CIRCLE_INVITATION_SUCCESS'; payload: { code: string; circleDetails?: Circle } }
  | { type: 'DECLINE_CIRCLE_INVITATION_SUCCESS'; payload: { code: string } }
  | { type: 'GET_CIRCLE_INVITES_SUCCESS' | 'GET_CIRCLE_INVITES_NUMBER_SUCCESS'; payload: Page<CircleInvite> }

/** A list that isn't loaded stays absent, or the changed circle would look like the user's only one. */
const changeList = (state: CircleState, change: (circles: Circle[]) => Circle[]): CircleState => ({
  ...state,
  circles: state.circles && { ...state.circles, Records: change(state.circles.Records) },
})

const changeCircle = (state: CircleState, id: string, change: (circle: Circle) => Circle): CircleState =>
  changeList(state, circles => circles.map(circle => (circle.Id === id ? change(circle) : circle)))

const putFirst = (circle: Circle, circles: Circle[]) => [circle, ...circles.filter(other => other.Id !== circle.Id)]

const withoutInvite = (state: CircleState, code: string): CircleState => ({
  ...state,
  invites: { ...state.invites, Records: (state.invites?.Records ?? []).filter(one => one.InvitationCode !== code) },
})

/** Keeps the identity of unchanged records, which avoids re-renders. */
const replace = <Key extends 'circles' | 'contact' | 'invites' | 'invitesNumber'>(
  state: CircleState,
  key: Key,
  reply: CircleState[Key],
): CircleState => ({ ...state, [key]: copyWithStructuralSharing(state[key], reply) })

export const circleReducer = (state: CircleState, action: CircleAction): CircleState => {
  switch (action.type) {
    case 'TOGGLE_LOADING_STATUS':
      return { ...state, isLoading: !state.isLoading }
    case 'START_CREATION':
      return action.payload === state.creation ? { ...state, isCreating: true } : state
    case 'TOGGLE_MEMBERS_EDIT':
      return { ...state, edit: action.payload }
    case 'CHANGE_CIRCLE_DETAILS_MEMBER_TAB':
      return { ...state, activeTab: action.payload }
    case 'SET_CURRENT_CIRCLE_DETAILS':
      return { ...state, currentCircleDetails: action.payload }
    case 'UPSERT_CIRCLE': {
      const circle = action.payload
      const isListed = state.circles?.Records.some(({ Id }) => Id === circle.Id)
      if (isListed) return changeCircle(state, circle.Id, known => copyWithStructuralSharing(known, circle))
      return changeList(state, circles => [circle, ...circles])
    }
    case 'GET_CONTACTS_SUCCESS':
      return replace(state, 'contact', action.payload)
    case 'UPDATE_CONTACT_SUCCESS': {
      const { Id, ...changes } = action.payload
      const Records = state.contact?.Records.map(one => (one.Id === Id ? { ...one, ...changes } : one))
      return { ...state, contact: Records && { ...state.contact, Records } }
    }
    case 'GET_CIRCLES_SUCCESS':
      return replace(state, 'circles', action.payload)
    case 'GET_CIRCLE_INVITES_SUCCESS':
      return replace(state, 'invites', action.payload)
    case 'GET_CIRCLE_INVITES_NUMBER_SUCCESS':
      return replace(state, 'invitesNumber', action.payload)
    case 'SET_CIRCLE_ATTEMPT':
      return { ...state, circleAttempt: action.payload }
    case 'CREATE_CIRCLE_SUCCESS': {
      const newCircle = action.payload
      return { ...changeList(state, circles => putFirst(newCircle, circles)), newCircle, circleAttempt: undefined }
    }
    case 'UPDATE_CIRCLE_SUCCESS':
      return changeCircle(state, action.payload.Id, circle => ({ ...circle, ...action.payload.Dto }))
    case 'DELETE_CIRCLE_SUCCESS':
      return changeList(state, circles => circles.filter(circle => circle.Id !== action.payload))
    case 'DELETE_CIRCLE_MEMBERS_SUCCESS': {
      const { CircleId, Ids } = action.payload
      return changeCircle(state, CircleId, circle => ({
        ...circle,
        Members: circle.Members?.filter(member => !Ids.includes(member.Id)),
      }))
    }
    case 'DELETE_CIRCLE_INVITATIONS_SUCCESS': {
      const { CircleId, Ids } = action.payload
      return changeCircle(state, CircleId, circle => ({
        ...circle,
        Invitations: circle.Invitations?.filter(invitation => !Ids.includes(invitation.Id)),
      }))
    }
    case 'CREATE_CIRCLE_INVITATION_SUCCESS': {
      const { circleId, invitations } = action.payload
      return changeCircle(state, circleId, circle => ({ ...circle, Invitations: invitations }))
    }
    case 'ACCEPT_CIRCLE_INVITATION_SUCCESS': {
      const { code, circleDetails } = action.payload
      const answered = withoutInvite(state, code)
      return circleDetails ? changeList(answered, circles => putFirst({ ...circleDetails }, circles)) : answered
    }
    case 'DECLINE_CIRCLE_INVITATION_SUCCESS':
      return withoutInvite(state, action.payload.code)
    case 'CLEAR_CREATE_CIRCLE_INVITATION':
      return {
        ...state,
        creation: (state.creation ?? 0) + 1,
        newCircle: undefined,
        circleAttempt: undefined,
        contact: undefined,
      }
    case 'CLEAR_CIRCLE':
      return {}
    default:
      return state
  }
}
