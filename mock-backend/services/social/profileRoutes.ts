/*
 * Lets users read and change their profile, and decides how much of it others may see. Each user
 * grants privacy levels to others, and publicProfile applies the level granted to the viewer.
 * E-mail address and phone number belong to the account, so they are compared with it here but
 * never stored in the profile. Replies are built with profileOf, which adds them back.
 */
import { Hono } from 'hono'
import { z } from 'zod'

import type { PrivacyLevel, ProfileRelationship, PublicProfile } from '@/services/records/social'

import { type Backend, body, currentUser, type Database, refuse } from '../../frame'
import { isTaken } from '../identity/accounts'
import { isSameAddress } from './addresses'
import { claimInvitations } from './invitations'
import { firstProfile, profileOf, profilesOf } from './profiles'
import { storedPhoto } from './storedPhoto'

const birthdate = z.iso.date()

/**
 * A malformed birthdate counts as missing, so that it does not make the whole request fail.
 */
const newProfile = z.object({
  firstName: z.string().max(200).default(''),
  lastName: z.string().max(200).default(''),
  birthdate: birthdate.optional().catch(undefined),
  // Accounts of other providers may have an external picture.
  avatarUrl: storedPhoto.catch(''),
})

/**
 * Lines left out are filled in, so an address is always stored complete. It replaces the earlier
 * one as a whole: sending only the city also clears the street.
 */
const addressLine = z.string().max(200).default('')

/**
 * Fields left out stay unchanged. Names are trimmed before the length check, so one made of spaces
 * is refused.
 */
const profileChanges = z
  .object({
    firstName: z.string().trim().min(1).max(200),
    lastName: z.string().trim().min(1).max(200),
    email: z.string(),
    phoneNumber: z.string(),
    avatarUrl: storedPhoto,
    address: z.object({
      street: addressLine,
      street2: addressLine,
      city: addressLine,
      state: addressLine,
      zip: addressLine,
      country: addressLine,
    }),
    birthdate,
  })
  .partial()

const relationship = z.object({ ProfileId: z.string(), RelationshipType: z.enum(['high', 'medium', 'low']) })

/** By the id of the granting user, then of the one who is granted the level. */
const levelsOf = (db: Database) => db.collection<Record<string, PrivacyLevel>>('privacyLevels')

/**
 * The strictest level applies until another is granted. The ids can come straight from a URL, so
 * hasOwn is needed: "constructor" would otherwise find an inherited property instead of a level.
 */
const levelGranted = (db: Database, by: string, to: string): PrivacyLevel => {
  const granted = levelsOf(db)[by]
  return (granted && Object.hasOwn(granted, to) && granted[to]) || 'high'
}

/**
 * What the viewer may see of the user. The level is the one this user has granted to the viewer,
 * not the reverse, and one's own profile counts as "low". "medium" and "low" give the same fields
 * here.
 */
const publicProfile = (backend: Backend, userId: string, viewerId: string): PublicProfile => {
  const profile = profileOf(backend, userId) ?? refuse(404, 'This person is no longer on Wenlow.')
  const informationLevel = userId === viewerId ? 'low' : levelGranted(backend.db, userId, viewerId)
  // The address is separated so that the street cannot slip through with the details, which
  // include e-mail address, phone number and birthdate.
  const { firstName, lastName, avatarUrl, address, ...details } = profile
  // The picture is always public, since circles and trips show it with the name.
  const face = { userId, firstName, lastName, avatarUrl, informationLevel }
  if (informationLevel === 'high') return face
  // Of the address only city and state are passed on.
  return { ...details, ...face, ...(address && { address: { city: address.city, state: address.state } }) }
}

export const profileRoutes = (backend: Backend) => {
  const routes = new Hono()

  // The app sends this at every start with the data of the sign-up, so it only fills gaps.
  routes.on('POST', ['/profile', '/profile/userProfile'], async c => {
    const person = currentUser(c)
    const { avatarUrl, ...request } = await body(c, newProfile)
    const profiles = profilesOf(backend.db)
    // Created from the account at the first start; later starts find the stored one. A stored
    // first name "Maya" therefore survives a request that says "May", while an empty one is
    // filled.
    const stored = (profiles[person.userId] ??= firstProfile(person, backend.now()))
    stored.firstName ||= request.firstName
    stored.lastName ||= request.lastName
    stored.birthdate ??= request.birthdate
    if (avatarUrl) stored.avatarUrl ||= avatarUrl
    // By now the account may hold an address to which invitations were sent earlier.
    claimInvitations(backend, person)
    return c.json({ data: profileOf(backend, person.userId) })
  })

  routes.put('/profile', async c => {
    const person = currentUser(c)
    // Taken out so that they never reach the stored profile. The app may send them along
    // unchanged, but a value that differs from the account's is refused before anything is saved.
    const { email, phoneNumber, ...changes } = await body(c, profileChanges)
    if (email !== undefined && !isSameAddress(email, person.email)) {
      refuse(409, 'Please confirm this e-mail address first.')
    }
    if (phoneNumber !== undefined && !isSameAddress(phoneNumber, person.phone)) {
      refuse(409, 'Please confirm this phone number first.')
    }
    const profiles = profilesOf(backend.db)
    // Without a stored profile the changes are laid over the account's data, so that names and
    // joining date are not missing.
    profiles[person.userId] = { ...(profiles[person.userId] ?? firstProfile(person, backend.now())), ...changes }
    return c.json({ data: profileOf(backend, person.userId) })
  })

  routes.get('/profile/my', c => c.json(profileOf(backend, currentUser(c).userId)))

  routes.get('/profile/public/:userId', c =>
    c.json(publicProfile(backend, c.req.param('userId'), currentUser(c).userId)),
  )

  // The level the current user has granted to this person, which is the opposite direction from
  // the public profile.
  routes.get('/profile/user/:userId', c => {
    const ProfileId = c.req.param('userId')
    const reply: ProfileRelationship = {
      ProfileId,
      RelationshipType: levelGranted(backend.db, currentUser(c).userId, ProfileId),
    }
    return c.json(reply)
  })

  routes.post('/profile/user-profile-relationship', async c => {
    const { userId } = currentUser(c)
    const change: ProfileRelationship = await body(c, relationship)
    // Accounts that have not been confirmed count as missing too.
    if (!profileOf(backend, change.ProfileId)) refuse(404, 'This person is no longer on Wenlow.')
    const levels = levelsOf(backend.db)
    // Copies the levels granted to others; for a first grant there are none to copy.
    levels[userId] = { ...levels[userId], [change.ProfileId]: change.RelationshipType }
    return c.json(change)
  })

  routes.post('/profile/email-exists', async c => {
    const person = currentUser(c)
    const { Email } = await body(c, z.object({ Email: z.string() }))
    return c.json({ Exists: isTaken(backend.db, 'email', Email, person) })
  })

  routes.post('/profile/phone-exists', async c => {
    const person = currentUser(c)
    const { Phone } = await body(c, z.object({ Phone: z.string() }))
    return c.json({ Exists: isTaken(backend.db, 'phone_number', Phone, person) })
  })

  return routes
}
