import type { Database, Person } from '../../frame'
import { samplePeople } from '../../samplePeople'
import { makeVerifier, type PasswordVerifier } from './srp'

/** The attributes that a code can be sent to. */
export type Address = 'email' | 'phone_number'

export interface Account {
  userId: string
  /** What the app calls the account while it signs somebody up. Several may bear one name until a code is entered. */
  username: string
  /** False until the first code has been entered. */
  confirmed: boolean
  /** When a waiting sign-up last had a code sent, in milliseconds. */
  codeSentAt?: number
  /** Absent for people who came through another provider and have never set a password. */
  password?: PasswordVerifier
  /** By the identity service's names: "email", "email_verified", "given_name" … All values are texts. */
  attributes: Record<string, string>
  /** New addresses that wait for their code; until then the old ones stay. */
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

/** Everybody in the sample data signs in with it. */
export const samplePassword = () => process.env.SAMPLE_PASSWORD || 'Wenlow-2027!'

export const accountsOf = (db: Database) => db.collection<Account>('accounts')

/**
 * Finds an account by user name, e-mail address or telephone number. Several may name the same address as long as
 * nobody has proved it: then those who have come first.
 */
export const findAccount = (db: Database, name: string): Account | undefined => {
  const all = Object.values(accountsOf(db))
  const kind = addressKind(name)
  if (!kind) {
    const named = all.filter(account => account.username === name)
    // The user name of an address passes on to whoever signs up with it later, when the first one hasn't proved it.
    return all.find(account => account.userId === name) ?? named.findLast(account => account.confirmed) ?? named[0]
  }
  const rank = (account: Account) => Number(account.confirmed) * 2 + Number(isVerified(account, kind))
  return all
    .filter(account => sameAddress(kind, account.attributes[kind], name))
    .sort((one, other) => rank(other) - rank(one))[0]
}

/** Whether an account other than the given one has proved that the address is its own. */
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
