import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { captureSession, createSessionGuard } from '@/platform/session'
import { invitedNumber, useOwnCountry } from '@/screens/circles'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle, Contact, PhoneContact } from '@/services/records/social'
import { useAppStore } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { useAction } from '@/ui/forms/useAction'
import { showDone } from '@/ui/toasts/showDone'
import { TickCircle } from '@/ui/toasts/TickCircle'

import { withCircle } from './unsentCircle'

type AnyContact = Contact | PhoneContact

/** Creates the planner's first circle from the picked contacts and links it to the trip. */
export const useFirstCircle = () => {
  const store = useAppStore()
  const { createCircle, createCircleInvitation } = useCircleContext()
  const ownCountry = useOwnCountry()
  const [circle, setCircle] = useState<Circle>()
  const [invited, setInvited] = useState<string[]>([])
  const { run, isRunning } = useAction()

  /** Returns the ids of all contacts invited to the circle so far. */
  const invite = async ({ Id: CircleId }: Circle, name: string, contacts: AnyContact[]): Promise<string[]> => {
    const missing = contacts.filter(({ Id }) => !invited.includes(Id))
    if (!missing.length) return invited
    const Message = `You're invited to join the circle "${name}" to help plan our trip together!`
    const Invitations = missing.map(contact => ({
      Name: contact.Name,
      Email: contact.Email || '',
      Phone: invitedNumber(contact.Phone, ownCountry),
      // Pictures are uploaded; that of a saved contact is in the object store already.
      ...('IsPhoneContact' in contact && contact.Avatar && { ImageUrl: contact.Avatar }),
    }))
    const isSameSession = captureSession()
    try {
      await createCircleInvitation({ CircleId, Message, Invitations })
    } catch (error) {
      console.warn('Error sending invitations:', error)
      if (isSameSession()) {
        showAlert(
          'Partial Success',
          `Circle "${name}" was created and linked to your trip, but some invitations failed to send. You can resend them later from the circle.`,
        )
      }
      return invited
    }
    const all = [...invited, ...missing.map(({ Id }) => Id)]
    setInvited(all)
    return all
  }

  type Then = (invitedIds: string[]) => void

  const handleCreateCircleWithName = (typedName: string, contacts: AnyContact[], onDone: Then) =>
    void run(
      async () => {
        const takeStep = createSessionGuard()
        const { id } = store.getState().trips.selectedTrip
        const created = await createCircle({ Name: typedName.trim() })
        setCircle(created)
        const { selectedTrip } = store.getState().trips
        // The new circle's only member is the planner, who isn't counted as invited.
        if (selectedTrip.id === id)
          store.dispatch(setSelectedTrip(withCircle(selectedTrip, { ...created, Members: [] })))
        return takeStep(() => invite(created, typedName, contacts))
      },
      {
        onDone: invitedIds => {
          showDone({
            bottomOffset: 50,
            props: { leftIcon: TickCircle },
            text1: `Circle "${typedName}" created successfully! Trip linked to circle.`,
            visibilityTime: 3000,
          })
          onDone(invitedIds)
        },
        log: 'Error creating circle:',
        onFailure: error => showAlert('Error', failureText(error, 'Failed to create circle. Please try again.')),
      },
    )

  return {
    isCreated: circle !== undefined,
    isRunning,
    handleCreateCircleWithName,
    /** Invites contacts that were ticked after the circle was created. */
    inviteMore: (contacts: AnyContact[], onDone: Then) =>
      void run(async () => (circle ? invite(circle, circle.Name, contacts) : []), { onDone }),
  }
}
