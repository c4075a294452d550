import type { DeviceContact } from './contactTypes'
import type { Permission, PermissionState } from './permissionTypes'
import { settings } from './settings'

export type { DeviceContact } from './contactTypes'

// Browsers have no address book; sample contacts stand in while the mock backend is used.
const person = (name: string, phones: string[], email?: string, picture?: string): DeviceContact => {
  const [givenName = '', ...others] = name.split(' ')
  const thumbnail = picture && `${settings.photos}/public/samples/person-${picture}.webp`
  return { id: `device-${name}`, givenName, familyName: others.join(' '), email, phones, thumbnail }
}

const people = () => [
  person('Ann Fields', ['(555) 123-4567'], 'ann.fields@example.com', '05'),
  person('Benedikt Horvat', ['+44 20 7946 0018'], 'ben@example.com'),
  person('Chiara Conti', ['+39 06 5550 148', '555 0101'], undefined, '07'),
  person('Dana', ['555 0102']),
  person(' Okoye', ['555 0103'], 'okoye@example.com'),
  person('Élodie Martin', ['+33 1 55 50 01 04'], 'elodie@example.com'),
  person('Farid Nasser', [], 'farid@example.com'),
  person('Grace Lindqvist', ['', '555 0105']),
  person('Hugo Lindqvist', ['555 0106'], undefined, '09'),
  person('Zoë van Rijn', ['+31 20 555 0107'], 'zoe@example.com'),
]

/** The setting simulates the permission states of phones. */
const state = async () => settings.sampleContacts as PermissionState

export const contactsPermission: Permission = { check: state, request: state }

export const loadContacts = async () => {
  const permission = await state()
  if (permission === 'limited') return people().slice(0, 2)
  if (permission !== 'granted') throw new Error('denied')
  return people()
}
