import { CircleService } from '@/services/api/CircleService'
import type { Contact, ContactRequest } from '@/services/records/social'
import { runQueued, sendWithCheck } from '@/services/utils/changes'

import type { CircleStore } from './circleOperations'
import type { CircleAction } from './circleReducer'

type Change = { id: string; body: ContactRequest }

const CONTACTS = 'contacts'

const isAs = ({ Name, Email, Phone }: Contact, wanted: ContactRequest) =>
  Name === wanted.Name.trim() && Email === wanted.Email && Phone === wanted.Phone

/** Whom people have saved, to invite them. */
export const createContactOperations = (store: CircleStore, send: (change: Change) => Promise<unknown>) => ({
  createContact: (contact: ContactRequest) =>
    store.run(() =>
      runQueued(CONTACTS, () =>
        sendWithCheck(
          () => CircleService.createContact(contact),
          async () => (await CircleService.getContacts()).Records.some(saved => isAs(saved, contact)),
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
          async () => (await CircleService.getContacts()).Records.some(saved => saved.Id === id && isAs(saved, body)),
        )
        commit(changed)
      })
    // Whoever is invited meanwhile gets it at the new address.
    return store.run(change, 'isLoading', [changed])
  },

  /** Those that are still being saved are among them. */
  getContacts: () =>
    store.load(
      () => runQueued(CONTACTS, CircleService.getContacts),
      payload => ({ type: 'GET_CONTACTS_SUCCESS', payload }),
    ),
})
