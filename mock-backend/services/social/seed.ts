/*
 * Fills the database with sample profiles, circles, invitations, alerts, contacts and settings.
 * Profiles are stored first, and circles come before the invitations and replies that refer to
 * them. Times are counted back from the moment of seeding, so the data always looks recent.
 * Circles, members, invitations and contacts get predictable ids, while alerts get random ones
 * from addAlert.
 */
import { daysAgo } from '../../daysAgo'
import type { Person, Seed } from '../../frame'
import { circlesOf, type StoredCircle } from './circles'
import { contactsOf } from './contactRoutes'
import { invitationsOf } from './invitations'
import { addAlert, settingsOf } from './notify'
import { firstProfile, fullName, profilesOf } from './profiles'

/** Ids of the sample circles, which sample trips link to. */
export const sampleCircles = {
  wanderers: '6f1c2f9a-3d0e-4c65-9f4b-0a7d1e5b8c21',
  family: 'b28d7c40-91e6-4f0b-8a35-5c2e7f9d1a64',
  campfire: 'e3a95d17-6b48-4d2c-b7f0-94c1d8e26f35',
}

/**
 * The same shape as faceOf returns, but taken from the person directly, as no backend is at hand
 * here.
 */
const face = (person: Person) => ({ Name: fullName(person), ImageUrl: person.avatarUrl })

export const seed: Seed = (db, people) => {
  const { planner, traveller, newcomer, maya, liam, aisha, noah, sofia, kenji, grace, priya, omar } = people

  // Joining dates are 17 days apart: the first person joined 400 days ago, the second 383. The
  // newcomer has joined just now.
  for (const [index, person] of Object.values(people).entries()) {
    profilesOf(db)[person.userId] = firstProfile(person, person === newcomer ? new Date() : daysAgo(400 - index * 17))
  }
  const address = {
    street: '18 Larkspur Lane',
    street2: '',
    city: 'San Francisco',
    state: 'CA',
    zip: '94110',
    country: 'US',
  }
  // Needs the profile stored by the loop above. The other sample users have no address.
  Object.assign(profilesOf(db)[planner.userId]!, { address })

  // Stores a circle whose first member is its owner and creator, so the list must not be empty.
  // The picture number has to be a single digit: 1 gives circle-01.webp.
  const circle = (Id: string, Name: string, picture: number, days: number, members: Person[]): StoredCircle => {
    const ImageUrl = `public/samples/circle-0${picture}.webp`
    // A member's id is the circle's with the last two characters replaced by the position: an id
    // ending in 8c21 gives 8c00, 8c01 and so on. Each member joined a quarter of a day after the
    // one before, so in a circle 90 days old the second joined 89.75 days ago.
    const Members = members.map((person, index) => ({
      Id: `${Id.slice(0, -2)}${String(index).padStart(2, '0')}`,
      UserId: person.userId,
      Role: index === 0 ? ('OWNER' as const) : ('MEMBER' as const),
      JoinedAt: daysAgo(days - index / 4).toISOString(),
    }))
    const CreatedBy = members[0]!.userId
    return (circlesOf(db)[Id] = { Id, Name, ImageUrl, CreatedBy, Code: `C-${Id.slice(0, 8).toUpperCase()}`, Members })
  }

  const wanderers = circle(sampleCircles.wanderers, 'Weekend Wanderers', 1, 90, [
    planner,
    traveller,
    maya,
    liam,
    aisha,
    noah,
  ])
  const family = circle(sampleCircles.family, 'Sunday Supper Club', 2, 60, [traveller, planner, sofia, kenji, grace])
  const campfire = circle(sampleCircles.campfire, 'Trail & Campfire', 4, 30, [priya, liam, sofia])

  // Stores a pending invitation for a user or for a mere address. The ending a0 or a1 tells the
  // two apart and cannot clash with the members' numbers. A circle therefore has room for one of
  // each; another would overwrite it.
  const invite = (to: StoredCircle, by: Person, days: number, invited: Person | { Name: string; Email: string }) => {
    const Id = `${to.Id.slice(0, -2)}${'userId' in invited ? 'a0' : 'a1'}`
    const hasAccount = 'userId' in invited
    // The code is the id with its groups in reverse order, so it differs from the id but stays the
    // same at every seeding.
    invitationsOf(db)[Id] = {
      Id,
      Code: Id.split('-').reverse().join('-'),
      CircleId: to.Id,
      InvitedByUserId: by.userId,
      Name: hasAccount ? fullName(invited) : invited.Name,
      Email: hasAccount ? invited.email : invited.Email,
      Phone: '',
      ImageUrl: '',
      Message: '',
      ...(hasAccount && { InvitedUserId: invited.userId }),
      Status: 'PENDING',
      SentAt: daysAgo(days).toISOString(),
    }
    // As in sendInvitation, somebody without an account gets no alert.
    if (!hasAccount) return
    // The alert must carry the invitation's code, by which answering and removing find it.
    const alert = {
      type: 'CIRCLE_INVITATION_SENT',
      title: to.Name,
      imageUrl: to.ImageUrl,
      entityId: invitationsOf(db)[Id]!.Code,
      data: { CircleId: to.Id },
    } as const
    addAlert(db, invited.userId, face(by), alert, daysAgo(days))
  }
  invite(wanderers, planner, 2, omar)
  invite(wanderers, planner, 2, { Name: 'Jordan Lee', Email: 'jordan.lee@example.com' })
  // About seven hours old, to a circle the planner is not in, so there is something to accept or
  // decline.
  invite(campfire, priya, 0.3, planner)

  // An alert telling the owner that somebody accepted. It refers to the circle, as there is no
  // code left to answer.
  const reply = (to: StoredCircle, owner: Person, by: Person, days: number) =>
    addAlert(
      db,
      owner.userId,
      face(by),
      {
        type: 'CIRCLE_INVITATION_REPLY',
        title: to.Name,
        imageUrl: to.ImageUrl,
        entityId: to.Id,
        data: { CircleId: to.Id },
      },
      daysAgo(days),
    )
  reply(wanderers, planner, noah, 6)
  reply(wanderers, planner, aisha, 21)
  reply(family, traveller, grace, 4)
  reply(family, traveller, planner, 59)
  // The circle is not among the samples, so there is no data to open it, and the picture falls
  // back to the sender's.
  addAlert(
    db,
    traveller.userId,
    face(liam),
    { type: 'CIRCLE_DELETED', title: 'Lake House Crew', entityId: 'lake-house' },
    daysAgo(12),
  )

  addAlert(
    db,
    planner.userId,
    face(priya),
    { type: 'CIRCLE_MEMBER_REMOVED', title: 'Early Birds', entityId: 'early-birds' },
    daysAgo(33),
  )
  const welcome = 'Welcome to Wenlow! Start a Circle, and plan your first trip together.'
  // The sender is not a user here, so name and picture are given directly.
  for (const person of [planner, traveller]) {
    addAlert(
      db,
      person.userId,
      { Name: 'Wenlow', ImageUrl: '' },
      { type: 'OTHERS', title: 'Wenlow', body: welcome },
      daysAgo(380),
    )
  }

  // The id is the owner's with the last three characters replaced by the number of contacts stored
  // so far, of all owners together. With five present the next ends in 005.
  const contact = (owner: Person, Name: string, Email: string, Phone: string) => {
    const Id = `${owner.userId.slice(0, -3)}${String(Object.keys(contactsOf(db)).length).padStart(3, '0')}`
    contactsOf(db)[Id] = { Id, OwnerId: owner.userId, Name, Email, Phone }
  }
  for (const person of [traveller, maya, liam, priya, omar])
    contact(planner, fullName(person), person.email, person.phone)
  contact(planner, 'Jordan Lee', 'jordan.lee@example.com', '')
  contact(planner, 'Hannah Brooks', 'hannah.brooks@example.com', '+14155550187')
  for (const person of [planner, sofia, kenji]) contact(traveller, fullName(person), person.email, person.phone)
  contact(traveller, 'Ben Carter', '', '+12065550142')

  // Of the alerts added here, only the planner's invitation from 0.3 days ago is newer than this.
  for (const person of [planner, traveller]) settingsOf(db)[person.userId] = { AlertsSeenAt: daysAgo(1).toISOString() }
}
