import type { Database, Person } from '../../frame'
import { samplePeople } from '../../samplePeople'
import { makeVerifier, type PasswordVerifier } from './srp'

/** Attributes that a code can verify. */
export type Address = 'email' | 'phone_number'

export interface Account {
  userId: string
  /** Chosen by the app at sign-up, and unique. */
  username: string
  /** False until the sign-up code was entered. */
  confirmed: boolean
  /** Absent for accounts of other providers without a password. */
  password?: PasswordVerifier
  /** Named as in the identity service: "email", "email_verified", "given_name" … All values are strings. */
  attributes: Record<string, string>
  /** New addresses until their verification; the old ones stay valid. */
  pending: Partial<Record<Address, string>>
}

const digits = (phone: string) => phone.replace(/\D/g, '')

export const sameAddress = (kind: Address, one: string | undefined, other: string | undefined) => {
  if (!one || !other) return false
  return kind === 'email' ? one.toLowerCase() === other.toLowerCase() : digits(one) === digits(other)
}

export const addressKind = (text: string): Address | undefined => {
  if (text.includes('@')) return 'email'
  return /^\+?[\d\s().-]{6,}$/.test(text) ? 'phone_number' : undefined
}

export const isVerified = (account: Account, kind: Address) => account.attributes[`${kind}_verified`] === 'true'

/** Password of all sample accounts. */
export const samplePassword = () => process.env.SAMPLE_PASSWORD || 'Wenlow-2027!'

export const accountsOf = (db: Database) => db.collection<Account>('accounts')

/**
 * Finds an account by its user id, its user name, or an address of a confirmed account. An address that several accounts
 * have belongs to the one that has verified it.
 */
export const findAccount = (db: Database, name: string): Account | undefined => {
  const all = Object.values(accountsOf(db))
  const kind = addressKind(name)
  if (!kind) return all.find(({ userId, username }) => userId === name || username === name)
  const named = all.filter(({ confirmed, attributes }) => confirmed && sameAddress(kind, attributes[kind], name))
  return named.find(account => isVerified(account, kind)) ?? (named.length === 1 ? named[0] : undefined)
}

/** Whether another account has verified the address. */
export const isTaken = (db: Database, kind: Address, value: string | undefined, except?: Pick<Account, 'userId'>) =>
  Object.values(accountsOf(db)).some(
    account =>
      isVerified(account, kind) &&
      account.userId !== except?.userId &&
      sameAddress(kind, account.attributes[kind], value),
  )

export const personOf = ({ userId, attributes }: Account): Person => ({
  userId,
  email: attributes.email ?? '',
  phone: attributes.phone_number ?? '',
  firstName: attributes.given_name ?? '',
  lastName: attributes.family_name ?? '',
  birthdate: attributes.birthdate ?? '',
  avatarUrl: attributes.picture ?? '',
})

export const seedAccounts = (db: Database) => {
  const password = samplePassword()
  for (const person of Object.values(samplePeople)) {
    accountsOf(db)[person.userId] = {
      userId: person.userId,
      username: person.userId,
      confirmed: true,
      password: makeVerifier(person.userId, password),
      attributes: {
        given_name: person.firstName,
        family_name: person.lastName,
        birthdate: person.birthdate,
        email: person.email,
        email_verified: 'true',
        phone_number: person.phone,
        phone_number_verified: 'true',
        picture: person.avatarUrl,
      },
      pending: {},
    }
  }
}
