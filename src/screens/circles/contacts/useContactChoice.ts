import { useState } from 'react'

import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Contact, ContactRequest } from '@/services/records/social'
import { toggled } from '@/services/utils/toggled'

import type { ContactListProps } from './ContactSectionList'
import { type AnyContact, isSameContact } from './contactSections'

/** Replaces saved contacts by their current records and drops deleted ones; phone contacts stay as selected. */
const currentContacts = (contacts: AnyContact[], saved: Contact[] | undefined) =>
  contacts.flatMap(contact =>
    'IsPhoneContact' in contact || !saved ? contact : (saved.find(({ Id }) => Id === contact.Id) ?? []),
  )

/** The selection passed on by an earlier screen. */
export const useSelectedContacts = (contacts: AnyContact[] = []) =>
  currentContacts(contacts, useCircleContext().contact?.Records)

const hasNameOnly = ({ Email, Phone }: ContactRequest) => !Email && !Phone

const findTyped = (typed: ContactRequest, saved: Contact[], acceptsNameOnly: boolean) => {
  const isSame = (contact: Contact) =>
    isSameContact(contact, typed) || (acceptsNameOnly && hasNameOnly(typed) && hasNameOnly(contact))
  return (
    saved.find(contact => contact.Name === typed.Name.trim() && isSame(contact)) ??
    saved.find(contact => isSameContact(contact, typed))
  )
}

type Options = {
  /** Also selects contacts just typed in without an email address and a phone number. */
  acceptsNameOnly?: boolean
}

/** Selection and search text shared by both contact lists. */
export const useContactChoice = ({ acceptsNameOnly = false }: Options = {}) => {
  const { contact, getContacts } = useCircleContext()
  const [searchText, setSearchText] = useState('')
  const [selected, setChosen] = useState<AnyContact[]>([])
  const [pending, setPending] = useState<ContactRequest[]>([])
  const [loads, setLoads] = useState(0)

  const chosen = currentContacts(selected, contact?.Records)
  // A contact typed in twice is one saved contact.
  const findSaved = (typed: ContactRequest) => findTyped(typed, contact?.Records ?? [], acceptsNameOnly)
  const arrived = [...new Set(pending.flatMap(typed => findSaved(typed) ?? []))]
  if (arrived.length > 0) {
    setPending(pending.filter(typed => !findSaved(typed)))
    setChosen([...selected, ...arrived.filter(({ Id }) => !selected.some(one => one.Id === Id))])
  }

  /** Contacts just typed in are selected once they are saved and listed. `saving` is their request still in flight. */
  const load = async (typed: ContactRequest[] = [], saving: Promise<void> = Promise.resolve()) => {
    if (typed.length === 0) return void (await getContacts())
    setLoads(before => before + 1)
    const isSaved = await saving.then(
      () => true,
      () => false,
    )
    await getContacts().finally(() => {
      // An older list could contain another contact with the same email address.
      if (isSaved) setPending(before => [...before, ...typed])
      setLoads(before => before - 1)
    })
  }

  const listProps: ContactListProps = {
    searchText,
    selectedContacts: chosen,
    onContactSelect: pressed => setChosen(before => toggled(before, pressed, ({ Id }) => Id)),
  }
  return {
    chosen,
    setChosen,
    load,
    /** True while the selection still waits for contacts just typed in. */
    isIncomplete: loads > 0,
    listProps,
    search: { onChange: setSearchText, value: searchText },
  }
}
