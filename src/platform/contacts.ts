import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts'
import { PermissionsAndroid, Platform } from 'react-native'

import type { DeviceContact } from './contactTypes'
import { isUsable, type Permission, type PermissionState, stateOf } from './permissionTypes'

export type { DeviceContact } from './contactTypes'

const rationale = {
  title: 'Contacts',
  message: 'This app would like to view your contacts.',
  buttonPositive: 'Please accept',
}
const states = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const

// Expo's own check doesn't know the response to `PermissionsAndroid`.
let androidState: PermissionState | undefined

export const contactsPermission: Permission = {
  check: async () => {
    const state = stateOf(await getPermissionsAsync())
    return isUsable(state) ? state : (androidState ?? state)
  },
  request: async () => {
    if (Platform.OS !== 'android') return stateOf(await requestPermissionsAsync())
    const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS
    androidState = states[await PermissionsAndroid.request(READ_CONTACTS!, rationale)]
    return androidState
  },
}

const fields = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.EMAILS,
  ContactField.PHONES,
  ContactField.THUMBNAIL,
] as const

/** Rejects without the permission. With limited access it returns the selected contacts only. */
export const loadContacts = async (): Promise<DeviceContact[]> => {
  const found = await Contact.getAllDetails(fields)
  return found.map(({ id, givenName, familyName, emails, phones, thumbnail }) => ({
    id,
    givenName: givenName ?? '',
    familyName: familyName ?? '',
    email: emails?.[0]?.address || undefined,
    phones: (phones ?? []).map(({ number }) => number ?? ''),
    thumbnail: thumbnail ?? undefined,
  }))
}
