import { createContext, type ReactNode, useContext, useMemo } from 'react'

import { useUpdateNotificationActionMutation } from '@/services/api/soicalApi'

import { createCircleOperations } from './circleOperations'
import { type CircleAction, type CircleState, circleReducer } from './circleReducer'
import { createContextStore } from './createContextStore'
import { createInvitationOperations } from './invitationOperations'
import { useContextStore } from './useContextStore'

const createCircleStore = () =>
  createContextStore<CircleState, CircleAction>({
    reducer: circleReducer,
    initial: {},
    flags: { isLoading: () => ({ type: 'TOGGLE_LOADING_STATUS' }) },
    clearing: { type: 'CLEAR_CIRCLE' },
  })

type CircleContextValue = CircleState &
  ReturnType<typeof createCircleOperations> &
  ReturnType<typeof createInvitationOperations>

const CircleContext = createContext<CircleContextValue | null>(null)

/** Holds the person's circles, contacts and received invitations until sign-out. */
export const CircleProvider = ({ children }: { children: ReactNode }) => {
  const [updateNotificationAction] = useUpdateNotificationActionMutation()
  const [state, store] = useContextStore(createCircleStore)

  // Screens load their data anew when an operation changes, so it must stay the same.
  const operations = useMemo(
    () => ({
      ...createCircleOperations(store),
      ...createInvitationOperations(store, async action => {
        const { error } = await updateNotificationAction(action)
        if (error) console.warn('The answer to an invitation could not be noted on its alert:', error)
      }),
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
