import type { CountryCode } from 'libphonenumber-js/min'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { KeyboardFooter } from '@/platform/keyboardScroll'
import type { ScreenOf } from '@/platform/screenOf'
import { InviteMessageFields, invitedNumber, useOwnCountry } from '@/screens/circles'
import {
  useGetTripsCirclesQuery,
  useInviteToTripMutation,
  usePostInviteTripMembersMutation,
  useUpdateTripsMutation,
} from '@/services/api/tripsApi'
import type { SelectedContactsParams } from '@/services/records/routes'
import type { Contact, PhoneContact } from '@/services/records/social'
import type { TripInvitee } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setSelectedTrip, setShowLinkedCircleNotification } from '@/services/store/tripsSlice'
import { failureText, isGoneFor } from '@/services/utils/failure'
import { Button, HeaderStack } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'
import { TickCircle } from '@/ui/toasts/TickCircle'

import { closeInvites, finishInvites } from './closeInvites'
import { inviteMessage } from './inviteMessage'
import { hasUnsentCircle } from './unsentCircle'

type Params = SelectedContactsParams & {
  /** False: the circle is neither linked nor invited. */
  isLinkedCircle: boolean
  /** The contacts were invited to a new circle, through which they join the trip. */
  hasCreatedCircle?: boolean
}

const FAILED = 'Failed to invite travelers to circle'

const toInvitee = (contact: Contact | PhoneContact, ownCountry: CountryCode): TripInvitee => ({
  Name: contact.Name,
  Email: contact.Email || undefined,
  Phone: invitedNumber(contact.Phone, ownCountry),
  UserId: 'UserId' in contact ? contact.UserId : undefined,
})

const logged = (text: string) => (error: unknown) => {
  console.warn(text, error)
  throw error
}

/** Last step of the trip's invitations: edit the message and send. */
export const InviteToCircleScreen: ScreenOf<Params> = ({ route: { params } }) => {
  const { selectedContacts: contacts = [], isLinkedCircle, hasCreatedCircle = false } = params
  const store = useAppStore()
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const [updateTrips] = useUpdateTripsMutation()
  const [inviteToTrip] = useInviteToTripMutation()
  const [postInviteTripMembers] = usePostInviteTripMembersMutation()
  const [message, setMessage] = useState(trip.inviteMessage ?? inviteMessage(trip.name))
  const [areContactsInvited, setContactsInvited] = useState(false)
  const ownCountry = useOwnCountry()
  const { save, isSaving } = useSave()

  const id = trip.id ?? ''
  const invitesCircle = isLinkedCircle && hasUnsentCircle(trip)
  const [joinThroughCircle] = useState(hasCreatedCircle && invitesCircle)
  const { data: circles } = useGetTripsCirclesQuery()
  // A trip created for a circle has no chosen members.
  const { Members = [] } = trip.Members ? trip : (circles?.find(({ Id }) => Id === trip.circleId) ?? {})
  const count = contacts.length + (invitesCircle ? Members.length : 0)

  const keepMessage = useEffectEvent(() => {
    const { selectedTrip } = store.getState().trips
    if (selectedTrip.id === id) store.dispatch(setSelectedTrip({ ...selectedTrip, inviteMessage: message }))
  })
  useEffect(() => () => keepMessage(), [])

  const inviteCircle = async () => {
    if (!invitesCircle) return
    await updateTrips({ circleId: trip.circleId, id }).unwrap()
    await inviteToTrip(id).unwrap()
    const { selectedTrip } = store.getState().trips
    // Marks the circle as invited, so that a retry doesn't invite it again.
    const { Members: _, ...invited } = { ...selectedTrip, inviteSentToCircleAt: new Date().toISOString() }
    if (selectedTrip.id !== id) return
    store.dispatch(setSelectedTrip(invited))
    // Only a circle chosen in this flow is announced on the dashboard.
    if (trip.Members?.length) store.dispatch(setShowLinkedCircleNotification(true))
  }

  const inviteContacts = async () => {
    if (contacts.length === 0 || joinThroughCircle || areContactsInvited) return
    const Invitees = contacts.map(contact => toInvitee(contact, ownCountry))
    await postInviteTripMembers({ tripId: id, body: { Invitees, Message: message } }).unwrap()
    setContactsInvited(true)
  }

  const handleCreateCircleInvitation = () =>
    void save(
      async () => {
        // Wait for both steps, so that a retry repeats only the failed one.
        const steps = await Promise.allSettled([
          inviteCircle().catch(logged('Circle invitation error:')),
          inviteContacts().catch(logged('Members invitation error:')),
        ])
        const failed = steps.find(step => step.status === 'rejected')
        if (failed) throw failed.reason
      },
      {
        log: 'Invitation error:',
        onDone: finishInvites,
        onDoneElsewhere: () =>
          showDone({ bottomOffset: 50, props: { leftIcon: TickCircle }, text1: 'Successfully invited travelers' }),
        // A retry can't succeed when the trip or the circle was deleted, so the alert gives the reason.
        onFailure: error => showAlert('Error', isGoneFor(error) ? failureText(error, FAILED) : FAILED),
      },
    )

  return (
    <View style={styles.screen}>
      <HeaderStack
        onRightIconPress={() => {
          Keyboard.dismiss()
          closeInvites()
        }}
        rightIcon={<Icon name="Close" size={normalize(30)} />}
        rightIconLabel="Close"
      />
      <FormArea isSending={isSaving} style={styles.form}>
        <InviteMessageFields
          description={'Invite people to your trip. Comment, vote\nand build your trip together.'}
          editable={!isSaving}
          message={message}
          minHeight={335}
          setMessage={setMessage}
          title="Invite travelers"
        />
      </FormArea>
      <KeyboardFooter>
        <ScreenFooter>
          <Button
            disabled={isSaving}
            fullWidth
            loader={isSaving}
            onPress={handleCreateCircleInvitation}
            text={`Send invite${contacts.length > 1 ? 's' : ''} (${count})`}
          />
        </ScreenFooter>
      </KeyboardFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  form: { flex: 1 },
})
