import { v5 as uuid } from 'uuid'

import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

import type { SignUpAttributes } from './signInFlow'

/** Storage key of the user name that awaits its sign-up code. */
export const SIGNUP_USERNAME = 'signup_username'
const SIGNUP_PHONE = 'signup_phone'

/** The same address always gives the same user name. */
export const usernameOf = (email = '') => uuid(email, uuid.DNS)

// A whole hash would reveal the number, since all numbers can be tried. Thousands share these four digits.
const shortHash = (phone: string, username: string) => uuid(phone, username).slice(0, 4)

/** Remembers an account that awaits its code. A full storage must not stop its sign-up. */
export const storePendingSignUp = async ({ email, phone_number = '' }: Partial<SignUpAttributes>) => {
  const username = usernameOf(email)
  try {
    await AsyncStorageUtils.setStringValue(SIGNUP_PHONE, shortHash(phone_number, username))
    await AsyncStorageUtils.setStringValue(SIGNUP_USERNAME, username)
  } catch (error) {
    console.warn('The pending sign-up could not be stored:', error)
  }
}

const isPhoneOf = async (username: string, phone: string) =>
  (await AsyncStorageUtils.getStringValue(SIGNUP_PHONE)) === shortHash(phone, username)

/** Whether the account that awaits its code has this phone number; undefined if none with this address does. */
export const hasPendingPhone = async ({ email, phone_number = '' }: Partial<SignUpAttributes>) => {
  const username = usernameOf(email)
  if ((await AsyncStorageUtils.getStringValue(SIGNUP_USERNAME)) !== username) return undefined
  return isPhoneOf(username, phone_number)
}

/** User name of the account that awaits its code, if it has this phone number. */
export const pendingUsernameOf = async (phone: string) => {
  const username = await AsyncStorageUtils.getStringValue(SIGNUP_USERNAME)
  return username && (await isPhoneOf(username, phone)) ? username : undefined
}
