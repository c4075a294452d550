import type { Backend, Person } from '../../frame'
import { addressKind, findAccount, isVerified, sameAddress } from '../identity/accounts'

/** Compares e-mail addresses without case, and phone numbers by digits. */
export const isSameAddress = (one: string, other: string) => {
  const kind = addressKind(one)
  return kind !== undefined && kind === addressKind(other) && sameAddress(kind, one, other)
}

/**
 * The user with a verified e-mail address or phone number. Unverified ones don't count, or anybody could sign up with
 * another person's number and receive their invitations.
 */
export const holderOf = (backend: Backend, ...addresses: (string | undefined)[]): string | undefined => {
  for (const address of addresses) {
    const kind = address && addressKind(address)
    const account = kind && findAccount(backend.db, address)
    if (account && account.confirmed && isVerified(account, kind)) return account.userId
  }
  return undefined
}

export const isMeant = (backend: Backend, { userId, email, phone }: Person, ...addresses: string[]) =>
  addresses.some(one => isSameAddress(one, email) || isSameAddress(one, phone)) &&
  holderOf(backend, ...addresses) === userId
