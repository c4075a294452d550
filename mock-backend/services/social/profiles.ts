import type { Profile } from '@/services/records/social'

import type { Backend, Database, Person } from '../../frame'
import { accountsOf, personOf } from '../identity/accounts'
import { ownPicture } from './storedPhoto'

/** E-mail address and phone number are read from the account, which knows whether they are verified. */
type StoredProfile = Omit<Profile, 'email' | 'phoneNumber' | 'informationLevel'>

export const profilesOf = (db: Database) => db.collection<StoredProfile>('profiles')

/** Profile from the account's data only. */
export const firstProfile = (person: Person, joinedAt: Date): StoredProfile => ({
  userId: person.userId,
  firstName: person.firstName,
  lastName: person.lastName,
  joinedAt: joinedAt.toISOString(),
  ...(person.birthdate && { birthdate: person.birthdate }),
  ...(ownPicture(person.avatarUrl) && { avatarUrl: ownPicture(person.avatarUrl) }),
})

/** The full profile of any account, without access checks. */
export const profileOf = (backend: Backend, userId: string): Profile | undefined => {
  const account = accountsOf(backend.db)[userId]
  if (!account?.confirmed) return undefined
  const person = personOf(account)
  const stored = (profilesOf(backend.db)[userId] ??= firstProfile(person, backend.now()))
  return { ...stored, email: person.email, phoneNumber: person.phone }
}

export const fullName = ({ firstName, lastName }: Pick<Profile, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`.trim()

/** Name and picture for lists, or "". */
export const faceOf = (backend: Backend, userId: string) => {
  const profile = profileOf(backend, userId)
  return { Name: profile ? fullName(profile) : '', ImageUrl: profile?.avatarUrl ?? '' }
}
