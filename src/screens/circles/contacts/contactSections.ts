import type { DeviceContact } from '@/platform/contacts'
import type { Contact, ContactRequest, PhoneContact } from '@/services/records/social'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

export type AnyContact = Contact | PhoneContact

/** A letter that begins a section, or somebody in it. */
type ContactRow = { letter: string } | { contact: AnyContact }

const has = (text: string | null | undefined, search: string) => Boolean(text?.toLocaleLowerCase().includes(search))

/** People whose name, e-mail address or phone number holds the text, under the first letters of their names. */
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

/** People of the address book as they are invited. Without a phone number in the first place they can't be. */
export const phoneContacts = (found: DeviceContact[]): PhoneContact[] =>
  found.flatMap(({ id, givenName, familyName, email = '', phones: [phone = ''], thumbnail }) => {
    const number = phone.replace(/\s/g, '')
    if (!number) return []
    const Name = [givenName.trim(), familyName.trim()].filter(Boolean).join(' ')
    const Phone = removePhoneFormatingAndAddCountryCode(number)
    return [{ Id: id, Name, Email: email, Phone, Avatar: thumbnail, IsPhoneContact: true as const }]
  })

/** Whether a saved contact is the one that was typed in. */
export const isSameContact = (contact: Contact, added: ContactRequest) =>
  (added.Email !== '' && contact.Email === added.Email) || (added.Phone !== '' && contact.Phone === added.Phone)
