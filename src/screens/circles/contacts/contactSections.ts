import type { CountryCode } from 'libphonenumber-js/min'

import type { DeviceContact } from '@/platform/contacts'
import type { Contact, ContactRequest, PhoneContact } from '@/services/records/social'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

import { invitedNumber, withoutSeparators } from './invitedNumber'

export type AnyContact = Contact | PhoneContact

/** A section header or a contact. */
type ContactRow = { letter: string } | { contact: AnyContact }

const has = (text: string | null | undefined, search: string) => Boolean(text?.toLocaleLowerCase().includes(search))

/** Contacts whose name, email address or phone number contains the text, grouped by initial letter. */
export const contactRows = (contacts: AnyContact[], searchText: string): ContactRow[] => {
  const search = searchText.toLocaleLowerCase()
  const sections = new Map<string, AnyContact[]>()
  for (const contact of contacts) {
    const { Name, Email, Phone } = contact
    if (search && ![Name, Email, Phone].some(text => has(text, search))) continue
    const letter = [...(Name || '#')][0]!.toLocaleUpperCase()
    sections.set(letter, [...(sections.get(letter) ?? []), contact])
  }
  return [...sections]
    .sort(([one], [other]) => one.localeCompare(other))
    .flatMap(([letter, people]) => [{ letter }, ...people.map(contact => ({ contact }))])
}

/** Device contacts in the form of an invitation; those without a first phone number are left out. */
export const phoneContacts = (found: DeviceContact[], ownCountry: CountryCode): PhoneContact[] =>
  found.flatMap(({ id, givenName, familyName, email = '', phones: [phone = ''], thumbnail }) => {
    const number = phone.replace(/\s/g, '')
    if (!number) return []
    const Name = [givenName.trim(), familyName.trim()].filter(Boolean).join(' ')
    const stored = removePhoneFormatingAndAddCountryCode(number)
    const invited = invitedNumber(phone, ownCountry)
    // Readable, unless its digits would be a different number.
    const Phone = withoutSeparators(stored) === invited ? stored : invited
    return [{ Id: id, Name, Email: email, Phone, Avatar: thumbnail, IsPhoneContact: true as const }]
  })

export const isSameContact = (contact: Contact, added: ContactRequest) =>
  (added.Email !== '' && contact.Email === added.Email) || (added.Phone !== '' && contact.Phone === added.Phone)
