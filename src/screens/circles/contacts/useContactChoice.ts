import { useState } from 'react'

import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Contact, ContactRequest } from '@/services/records/social'
import { toggled } from '@/services/utils/toggled'

import type { ContactListProps } from './ContactSectionList'
import { type AnyContact, isSameContact } from './contactSections'

/** Saved contacts as they are by now: without those that were deleted. People of the phone stay as they were ticked. */
const upToDate = (people: AnyContact[], saved: Contact[] | undefined) =>
  people.flatMap(one => ('IsPhoneContact' in one || !saved ? one : (saved.find(({ Id }) => Id === one.Id) ?? [])))

/** People who were chosen on an earlier screen. */
export const useChosenPeople = (people: AnyContact[] = []) => upToDate(people, useCircleContext().contact?.Records)

const findTyped = (typed: ContactRequest, saved: Contact[]) =>
  saved.find(one => one.Name === typed.Name.trim() && isSameContact(one, typed)) ??
  saved.find(one => isSameContact(one, typed))

/** Whom people tick in the lists of contacts, which share the choice and what is searched for. */
export const useContactChoice = () => {
  const { contact } = useCircleContext()
  const [searchText, setSearchText] = useState('')
  const [ticked, setChosen] = useState<AnyContact[]>([])
  const [awaited, setAwaited] = useState<ContactRequest[]>([])

  const chosen = upToDate(ticked, contact?.Records)
  const come = awaited.flatMap(typed => findTyped(typed, contact?.Records ?? []) ?? [])
  if (come.length > 0) {
    setAwaited(awaited.filter(typed => !findTyped(typed, contact?.Records ?? [])))
    setChosen([...ticked, ...come.filter(({ Id }) => !ticked.some(one => one.Id === Id))])
  }

  const listProps: ContactListProps = {
    searchText,
    selectedContacts: chosen,
    onContactSelect: one => setChosen(before => toggled(before, one, ({ Id }) => Id)),
  }
  return {
    chosen,
    setChosen,
    /** Whoever was typed in is meant to be invited, as soon as they are among the contacts. */
    tickTyped: (people: ContactRequest[]) => setAwaited(before => [...before, ...people]),
    listProps,
    search: { onChange: setSearchText, value: searchText },
  }
}
