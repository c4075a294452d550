import { CircleService } from '@/services/api/CircleService'
import type { Contact, ContactRequest } from '@/services/records/social'
import { runQueued, sendWithCheck } from '@/services/utils/changes'

import type { CircleStore } from './circleOperations'
import type { CircleAction } from './circleReducer'

type Change = { id: string; body: ContactRequest }

const CONTACTS = 'contacts'

const matches = ({ Name, Email, Phone }: Contact, wanted: ContactRequest) =>
  Name === wanted.Name.trim() && Email === wanted.Email && Phone === wanted.Phone

export const createContactOperations = (store: CircleStore, send: (change: Change) => Promise<unknown>) => ({
  createContact: (contact: ContactRequest) =>
    store.run(() =>
      runQueued(CONTACTS, () =>
        sendWithCheck(
          () => CircleService.createContact(contact),
          async () => (await CircleService.getContacts()).Records.some(saved => matches(saved, contact)),
        ),
      ),
    ),

  changeContact: (id: string, body: ContactRequest) => {
    const changed: CircleAction = {
      type: 'UPDATE_CONTACT_SUCCESS',
      payload: { Id: id, ...body, Name: body.Name.trim() },
    }
    const change = (commit: (action: CircleAction) => void) =>
      runQueued(CONTACTS, async () => {
        await sendWithCheck(
          () => send({ id, body }),
          async () =>
            (await CircleService.getContacts()).Records.some(saved => saved.Id === id && matches(saved, body)),
        )
        commit(changed)
      })
    // Optimistic, so that an invitation sent meanwhile uses the new address.
    return store.run(change, 'isLoading', [changed])
  },

  /** Queued behind running saves, so that the list contains them. */
  getContacts: () =>
    store.load(
      () => runQueued(CONTACTS, CircleService.getContacts),
      payload => ({ type: 'GET_CONTACTS_SUCCESS', payload }),
    ),
})
