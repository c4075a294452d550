import { createContext, type ReactNode, useContext, useMemo } from 'react'

import { useUpdateContactMutation, useUpdateNotificationActionMutation } from '@/services/api/soicalApi'
import type { Circle } from '@/services/records/social'

import { createCircleOperations } from './circleOperations'
import { type CircleAction, type CircleState, circleReducer } from './circleReducer'
import { createContactOperations } from './contactOperations'
import { createContextStore } from './createContextStore'
import { createInvitationOperations } from './invitationOperations'
import { useContextStore } from './useContextStore'

const createCircleStore = () => {
  const store = createContextStore<CircleState, CircleAction>({
    reducer: circleReducer,
    initial: {},
    flags: { isLoading: () => ({ type: 'TOGGLE_LOADING_STATUS' }) },
    clearing: { type: 'CLEAR_CIRCLE' },
  })
  return {
    ...store,
    clear: () => {
      console.log('CLEAR_CIRCLE')
      store.clear()
    },
  }
}

type Operations = ReturnType<typeof createCircleOperations> &
  ReturnType<typeof createContactOperations> &
  ReturnType<typeof createInvitationOperations>

type CircleContextValue = CircleState & Operations

const CircleContext = createContext<CircleContextValue | null>(null)
const OperationsContext = createContext<Operations | null>(null)

/** Prefers the listed version of a circle, which is newer. */
const upToDate = ({ circles }: CircleState, circle: Circle | null | undefined) =>
  circles?.Records.find(({ Id }) => Id === circle?.Id) ?? circle ?? undefined

/** Holds circles, contacts and received invitations until sign-out. */
export const CircleProvider = ({ children }: { children: ReactNode }) => {
  const [updateNotificationAction] = useUpdateNotificationActionMutation()
  const [updateContact] = useUpdateContactMutation()
  const [state, store] = useContextStore(createCircleStore)

  // Operations are dependencies of effects, so their identity must be stable.
  const operations = useMemo(
    () => ({
      ...createCircleOperations(store),
      ...createContactOperations(store, contact => updateContact(contact).unwrap()),
      ...createInvitationOperations(store, async action => {
        const { error } = await updateNotificationAction(action)
        if (error) console.warn('Notification action request failed:', error)
      }),
    }),
    [store, updateContact, updateNotificationAction],
  )

  const newCircle = upToDate(state, state.newCircle)
  const currentCircleDetails = upToDate(state, state.currentCircleDetails)
  return (
    <OperationsContext value={operations}>
      <CircleContext value={{ ...state, newCircle, currentCircleDetails, ...operations }}>{children}</CircleContext>
    </OperationsContext>
  )
}

export const useCircleContext = () => {
  const context = useContext(CircleContext)
  if (!context) throw new Error('useCircleContext has to be used within CircleProvider')
  return context
}

/** Operations only, without re-rendering at changes of the state. */
export const useCircleOperations = () => {
  const operations = useContext(OperationsContext)
  if (!operations) throw new Error('useCircleOperations has to be used within CircleProvider')
  return operations
}
