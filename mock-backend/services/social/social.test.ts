/** @jest-environment node */
import type { Circle, CircleInvite, Contact, Page, UserNotification } from '@/services/records/social'

import { testBackend } from '../../../test-utils/testBackend'
import type { Person } from '../../frame'
import { samplePeople as people } from '../../samplePeople'
import { accountsOf } from '../identity/accounts'
import social, { seed } from '../social'
import { invitationsOf } from './invitations'
import { sampleCircles } from './seed'

/**
 * Checks the social service through its HTTP routes: requests go into one seeded backend, and the
 * tests look at the replies, the alerts, the stored data and the recorded messages and pushes.
 * `send` hands back status and reply for tests that expect a refusal, while `request` builds on it
 * and throws unless the status is 200. All tests share the backend, so its state is put back to
 * the seeded start before each of them. Small helpers read ids and invitation codes out of
 * replies, so that calls can be built from the current data.
 */
const { backend, messages, pushes, fetch, tokenOf, snapshot, restore } = testBackend({ '/': social }, [seed])

const { planner, traveller, newcomer, maya, liam, omar, grace, priya } = people
const { wanderers, family, campfire } = sampleCircles

type Call = [method: string, path: string, body?: object]

/**
 * Without a person there is no token, and the request goes out without an authorization header. A
 * caller can pass a token made earlier, which keeps `tokenOf` from running between two snapshots.
 */
const send = async (person: Person | undefined, [method, path, body]: Call, token = person && tokenOf(person)) => {
  const headers = token ? { authorization: `Bearer ${token}` } : undefined
  const response = await fetch(
    new Request(`http://localhost${path}`, { method, headers, body: body && JSON.stringify(body) }),
  )
  const text = await response.text()
  // Only successful replies are parsed. An error arrives as plain text, so a test that wants its
  // `message` has to parse it itself.
  return { status: response.status, reply: response.ok ? JSON.parse(text) : text }
}

const request = async <Reply>(person: Person, ...call: Call): Promise<Reply> => {
  const { status, reply } = await send(person, call)
  // A failing setup step stops the test here, with method, path and reply in the error, instead of
  // showing up later as a puzzling mismatch.
  if (status !== 200) throw new Error(`${call[0]} ${call[1]}: ${status} ${reply}`)
  return reply
}

const alertsOf = async (person: Person) =>
  (await request<Page<UserNotification>>(person, 'GET', '/notification')).Records

const start = snapshot()
beforeEach(() => {
  restore(start)
  // Emptied in place, because these are the same arrays the backend writes to. Tests rely on this
  // when they read `messages[0]` or compare the whole list.
  messages.length = 0
  pushes.length = 0
})

test('every endpoint needs a session except the check for updates', async () => {
  const open: string[] = []
  // Going through the registered routes covers a new endpoint without a change here. Paths are
  // sent as registered, without parameters or body filled in, so 401 has to come before either is
  // examined.
  for (const { method, path } of social(backend).routes) {
    const { status } = await send(undefined, [method, path])
    // Any other status counts as open, even 400 or 404, since it shows that the request got past
    // the session check.
    if (status !== 401) open.push(`${method} ${path}`)
  }
  expect(open).toEqual(['GET /app-updates'])
})

const circleOfMine = () => request<Circle>(planner, 'GET', `/circles/details/${wanderers}`)
const member = async (person: Person) => (await circleOfMine()).Members!.find(one => one.UserId === person.userId)!.Id
/**
 * The first invitation of the seeded circle is Omar's, the second is Jordan's. The visibility test
 * below depends on that order too.
 */
const invitation = async () => (await circleOfMine()).Invitations![0]!.Id
/**
 * The alert's `EntityId` serves as the invitation code in the accept and decline paths.
 */
const code = async () => (await alertsOf(omar))[0]!.EntityId
const contact = async () => (await request<Page<Contact>>(planner, 'GET', '/contacts')).Records[0]!.Id

/**
 * The calls are functions because the table is built while the file loads, whereas ids have to be
 * read from the restored state inside the test. Both people get the identical call, so the path
 * and body must be valid for the one who may.
 */
const rights: [what: string, may: Person, mayNot: Person, call: () => Call | Promise<Call>][] = [
  ['open a circle', traveller, omar, () => ['GET', `/circles/details/${wanderers}`]],
  ['see who is invited', maya, omar, () => ['GET', `/circles/pending-invitations/${wanderers}`]],
  ['change a circle', planner, traveller, () => ['PUT', `/circles/${wanderers}`, { Name: 'Mine now' }]],
  ['delete a circle', planner, traveller, () => ['DELETE', `/circles/${wanderers}`]],
  ['leave a circle', traveller, omar, () => ['POST', `/circles-members/leave/${wanderers}`]],
  [
    'remove a member',
    planner,
    traveller,
    async () => ['DELETE', `/circles-members?circleId=${wanderers}&ids=${await member(liam)}`],
  ],
  [
    'invite',
    traveller,
    omar,
    () => [
      'POST',
      '/circles-invitations',
      { CircleId: wanderers, Invitations: [{ Name: 'Eve', Email: 'eve@example.com' }] },
    ],
  ],
  ['remind', planner, traveller, async () => ['POST', '/circles-invitations/resend', { Ids: [await invitation()] }]],
  ['withdraw', planner, traveller, async () => ['DELETE', `/circles-invitations?ids=${await invitation()}`]],
  ['accept', omar, planner, async () => ['POST', `/circles-invitations/accept/${await code()}`]],
  ['decline', omar, traveller, async () => ['POST', `/circles-invitations/decline/${await code()}`]],
  ['mark as answered', omar, planner, async () => ['POST', '/notification/action', { Code: await code(), Action: 1 }]],
  [
    'delete an alert',
    omar,
    planner,
    async () => ['DELETE', `/notification/?Id=${(await alertsOf(omar))[0]!.Id}&EntityId=`],
  ],
  [
    'edit a contact',
    planner,
    traveller,
    async () => ['POST', `/contacts/${await contact()}`, { Name: 'X', Phone: '+1555' }],
  ],
]

test.each(rights)('who may %s, and who is refused', async (_what, may, mayNot, makeCall) => {
  // Lookups, token and snapshot come in this order so that nothing but the refused request lies
  // between the two snapshots.
  const call = await makeCall()
  const token = tokenOf(mayNot)
  const before = snapshot()
  // The refusal is tried first, because the permitted call may delete or answer the very thing it
  // is about.
  expect((await send(mayNot, call, token)).status).toBe(403)
  expect(snapshot()).toBe(before)
  // The same call now succeeds, which shows that the 403 was about the person and not about a
  // malformed request.
  expect((await send(may, call)).status).toBe(200)
})

test('an invitation is assigned by a verified phone number, also after sign-up', async () => {
  const phone = '+13125550199'
  // The number is typed with spaces and brackets, the account has +13125550199, and the two must
  // still match. With an empty e-mail, the message goes to the phone number as typed.
  const Invitations = [{ Name: 'Ada', Email: '', Phone: '+1 (312) 555-0199' }]
  await request(planner, 'POST', '/circles-invitations', { CircleId: wanderers, Message: 'Come along!', Invitations })
  expect(messages[0]).toMatchObject({ to: '+1 (312) 555-0199', kind: 'circle-invite' })

  const ada: Person = {
    ...newcomer,
    userId: 'ada',
    email: 'ada@example.com',
    phone,
    firstName: 'Ada',
    lastName: 'Byron',
  }
  const attributes = { email: ada.email, phone_number: phone, given_name: 'Ada', family_name: 'Byron' }
  const account = { userId: 'ada', username: 'ada', confirmed: true, attributes, pending: {} }
  // The account is put straight into the store with a number that isn't verified yet, so no alert
  // may appear at first.
  accountsOf(backend.db).ada = account
  await request(ada, 'POST', '/profile', { firstName: 'Ada', lastName: 'Byron' })
  expect(await alertsOf(ada)).toEqual([])

  // This changes the stored account itself. No further call links the invitation: the next read of
  // the alerts has to find it.
  Object.assign(account.attributes, { phone_number_verified: 'true' })
  const [alert] = await alertsOf(ada)
  const invites = await request<Page<CircleInvite>>(
    ada,
    'GET',
    '/circles/invites?date=2020-01-01T00:00:00.000Z&IncludeMembers=true',
  )
  expect(invites.Records).toMatchObject([
    { InvitationCode: alert!.EntityId, CircleName: 'Weekend Wanderers', InvitedByName: 'Paula Planner' },
  ])

  await request(ada, 'POST', `/circles-invitations/accept/${alert!.EntityId}`)
  // Accepting the invitation and marking its alert as answered are two requests, and the test
  // sends both before it looks at `ActionType`.
  await request(ada, 'POST', '/notification/action', { Code: alert!.EntityId, Action: 1 })
  expect((await alertsOf(ada))[0]!.ActionType).toBe(1)
  expect((await request<Page<Circle>>(ada, 'GET', '/circles')).Records.map(circle => circle.Id)).toEqual([wanderers])
  expect((await request<Page<CircleInvite>>(ada, 'GET', '/circles/invites')).Records).toEqual([])
  expect((await alertsOf(planner))[0]).toMatchObject({
    Type: 2,
    CreatedByName: 'Ada Byron',
    Title: 'Weekend Wanderers',
  })
  expect(pushes.at(-1)).toMatchObject({
    userId: planner.userId,
    body: 'Ada Byron accepted your invitation to Weekend Wanderers.',
  })
})

test('repeated invitations aren’t duplicated, and members get none', async () => {
  const waiting = async () => (await circleOfMine()).Invitations!.length
  const before = await waiting()
  // Omar and Jordan are already invited, Omar here in capital letters, and Liam is already a
  // member and named by user id. None of the three may add an entry.
  const Invitations = [
    { Name: 'O.', Email: omar.email.toUpperCase() },
    { Name: 'Jordan', Email: 'jordan.lee@example.com', Phone: '' },
    { Name: 'Liam', InvitedUserId: liam.userId },
  ]
  await request(planner, 'POST', '/circles-invitations', { CircleId: wanderers, Invitations })
  expect(await waiting()).toBe(before)
  expect((await alertsOf(omar)).filter(alert => alert.Type === 1)).toHaveLength(1)
})

test('the address of a pending invitation is visible only to those who know it', async () => {
  const Invitations = [{ Name: '', Email: 'ada@example.com' }]
  await request(maya, 'POST', '/circles-invitations', { CircleId: wanderers, Invitations })
  const seenBy = async (person: Person) => {
    const circle = await request<Circle>(person, 'GET', `/circles/details/${wanderers}`)
    // Leaves out Omar's invitation, which comes first, so Jordan's and the new one remain.
    return circle.Invitations!.slice(1).map(({ Name, Email }) => [Name, Email])
  }
  // The planner sees both addresses, Maya just the one she entered, and Liam neither. An
  // invitation without a name shows its address instead, so for Liam the name has to become
  // "Guest", or it would reveal the address.
  expect(await seenBy(planner)).toEqual([
    ['Jordan Lee', 'jordan.lee@example.com'],
    ['ada@example.com', 'ada@example.com'],
  ])
  expect(await seenBy(maya)).toEqual([
    ['Jordan Lee', ''],
    ['ada@example.com', 'ada@example.com'],
  ])
  expect(await seenBy(liam)).toEqual([
    ['Jordan Lee', ''],
    ['Guest', ''],
  ])
})

test('an accepted invitation doesn’t count as withdrawn', async () => {
  const { Invitations } = await circleOfMine()
  const { Id } = Invitations!.find(({ InvitedUserId }) => InvitedUserId === omar.userId)!
  await request(omar, 'POST', `/circles-invitations/accept/${await code()}`)
  // The planner has the right to withdraw and remind, so the answer is 409 for the invitation's
  // state and not 403.
  expect((await send(planner, ['DELETE', `/circles-invitations?ids=${Id}`])).status).toBe(409)
  expect((await send(planner, ['POST', '/circles-invitations/resend', { Ids: [Id] }])).status).toBe(409)
})

test('a contact without an address gets no invitation, the others do', async () => {
  await request(planner, 'POST', '/contacts', { Name: 'Uncle Bob', Email: null, Phone: '' })
  expect((await request<Page<Contact>>(planner, 'GET', '/contacts')).Records.at(-1)).toMatchObject({
    Name: 'Uncle Bob',
  })
  const Invitations = [{ Name: 'Uncle Bob' }, { Name: '' }, { Name: 'Ada', Email: 'ada@example.com' }]
  // Inviting twice writes to Ada twice but leaves a single invitation. Uncle Bob and the nameless
  // entry are skipped without failing the request.
  for (let times = 0; times < 2; times++) {
    await request(planner, 'POST', '/circles-invitations', { CircleId: wanderers, Invitations })
  }
  const names = (await circleOfMine()).Invitations!.map(({ Name }) => Name)
  expect(names).not.toContain('Uncle Bob')
  expect(names.filter(name => name === 'Ada')).toHaveLength(1)
  expect(messages.map(({ to }) => to)).toEqual(['ada@example.com', 'ada@example.com'])
})

// An own picture is reduced to its path from "public/" on, so "photos/1f0e." gains the prefix and
// the full URL loses its host. The extension may be empty after the dot. `undefined` stands for a
// refusal with 400, while "" is accepted and removes the picture.
test.each([
  ['public/profile/1f0e', 'public/profile/1f0e'],
  ['photos/1f0e.', 'public/photos/1f0e.'],
  ['https://cdn.example.com/public/photos/1f0e.jpg', 'public/photos/1f0e.jpg'],
  ['', ''],
  ['https://tracker.example.com/pixel.png', undefined],
  ['public/../../secret', undefined],
  ['javascript:alert(1)', undefined],
])('the picture %s is kept as %s', async (avatarUrl, kept) => {
  const { status, reply } = await send(planner, ['PUT', '/profile', { avatarUrl }])
  expect([status, reply.data?.avatarUrl]).toEqual(kept === undefined ? [400, undefined] : [200, kept])
})

test('error messages are readable sentences', async () => {
  const { status, reply } = await send(planner, ['POST', '/circles', { Name: ' ' }])
  expect([status, JSON.parse(reply).message]).toEqual([400, 'Please enter a name for your Circle.'])
})

test('deleting a circle deletes its invitations and notifies its members', async () => {
  await request(planner, 'DELETE', `/circles/${wanderers}`)
  // Only the invitation to the other circle is left, so the deletion mustn't reach beyond its own
  // circle.
  expect(Object.values(invitationsOf(backend.db)).map(one => one.CircleId)).toEqual([campfire])
  expect(await alertsOf(omar)).toEqual([])
  expect((await alertsOf(maya))[0]).toMatchObject({
    Type: 6,
    Body: 'Paula Planner deleted the Circle Weekend Wanderers.',
  })
  expect((await alertsOf(planner)).some(alert => alert.Type === 6)).toBe(false)
  // A member who can't leave gets 409, in contrast to the 403 for outsiders.
  expect((await send(traveller, ['POST', `/circles-members/leave/${family}`])).status).toBe(409)
})

test('a profile respects the privacy level, and repeated creation doesn’t overwrite it', async () => {
  // Grace looks at the planner's profile: five basic fields at first, then also e-mail and address
  // once the planner has set "medium" for her.
  const seen = () => request<object>(grace, 'GET', `/profile/public/${planner.userId}`)
  expect(Object.keys(await seen()).sort()).toEqual(['avatarUrl', 'firstName', 'informationLevel', 'lastName', 'userId'])
  await request(planner, 'POST', '/profile/user-profile-relationship', {
    ProfileId: grace.userId,
    RelationshipType: 'medium',
  })
  expect(await seen()).toMatchObject({ email: planner.email, address: { city: 'San Francisco', state: 'CA' } })

  await request(planner, 'PUT', '/profile', { firstName: 'Pauline Ann', lastName: 'Planner' })
  // Every value differs from the stored profile, and the picture is a local file. The repeated
  // POST must still answer 200, because `request` throws otherwise, and return the stored values.
  const profile = {
    firstName: 'Paula',
    lastName: 'P',
    email: 'x@example.com',
    birthdate: '2001-01-01',
    avatarUrl: 'file:///me.jpg',
  }
  const { data } = await request<{ data: object }>(planner, 'POST', '/profile', {
    ...profile,
    informationLevel: 'high',
  })
  expect(data).toMatchObject({ firstName: 'Pauline Ann', email: planner.email, avatarUrl: planner.avatarUrl })
  expect((await send(planner, ['PUT', '/profile', { email: priya.email }])).status).toBe(409)
  // One's own address doesn't count as taken. Another person's does, whatever its capitals.
  expect(await request(planner, 'POST', '/profile/email-exists', { Email: planner.email })).toEqual({ Exists: false })
  expect(await request(planner, 'POST', '/profile/email-exists', { Email: priya.email.toUpperCase() })).toEqual({
    Exists: true,
  })
})
