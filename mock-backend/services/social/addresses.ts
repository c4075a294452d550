import type { Backend, Person } from '../../frame'
import { addressKind, findAccount, isVerified, sameAddress } from '../identity/accounts'

/** Whether two e-mail addresses, or two telephone numbers, are the same but for the way they are written. */
export const isSameAddress = (one: string, other: string) => {
  const kind = addressKind(one)
  return kind !== undefined && kind === addressKind(other) && sameAddress(kind, one, other)
}

/**
 * The person behind an e-mail address or a telephone number. Only a proved one counts: anybody can type somebody
 * else's number when signing up, and would then get that person's invitations.
 */
export const holderOf = (backend: Backend, ...addresses: (string | undefined)[]): string | undefined => {
  for (const address of addresses) {
    const kind = address && addressKind(address)
    const account = kind && findAccount(backend.db, address)
    if (account && account.confirmed && isVerified(account, kind)) return account.userId
  }
  return undefined
}

/** Whether an invitation to these addresses is for a person. */
export const isMeant = (backend: Backend, { userId, email, phone }: Person, ...addresses: string[]) =>
  addresses.some(one => isSameAddress(one, email) || isSameAddress(one, phone)) &&
  holderOf(backend, ...addresses) === userId
