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
  const { contact, getContacts } = useCircleContext()
  const [searchText, setSearchText] = useState('')
  const [ticked, setChosen] = useState<AnyContact[]>([])
  const [awaited, setAwaited] = useState<ContactRequest[]>([])
  const [loads, setLoads] = useState(0)

  const chosen = upToDate(ticked, contact?.Records)
  // A contact typed in twice is one saved contact.
  const come = [...new Set(awaited.flatMap(typed => findTyped(typed, contact?.Records ?? []) ?? []))]
  if (come.length > 0) {
    setAwaited(awaited.filter(typed => !findTyped(typed, contact?.Records ?? [])))
    setChosen([...ticked, ...come.filter(({ Id }) => !ticked.some(one => one.Id === Id))])
  }

  /** Whoever was typed in is meant to be invited, as soon as they are among the contacts. */
  const load = async (typed: ContactRequest[] = []) => {
    setAwaited(before => [...before, ...typed])
    setLoads(before => before + 1)
    await getContacts().finally(() => setLoads(before => before - 1))
  }

  const listProps: ContactListProps = {
    searchText,
    selectedContacts: chosen,
    onContactSelect: one => setChosen(before => toggled(before, one, ({ Id }) => Id)),
  }
  return {
    chosen,
    setChosen,
    load,
    /** Somebody who was typed in is still to come: without them the choice isn't whole. */
    isIncomplete: loads > 0 && awaited.length > 0,
    listProps,
    search: { onChange: setSearchText, value: searchText },
  }
}
