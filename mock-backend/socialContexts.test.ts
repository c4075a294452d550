import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { act, createElement as h } from 'react'
import { create } from 'react-test-renderer'

import { samplePeople } from './samplePeople'
import { startServer } from './server'

jest.mock('@/platform/hostedSignIn', () => ({}))
jest.mock('@react-native-async-storage/async-storage', () => jest.requireActual('../test-utils/asyncStorage').default)
jest.mock('@/platform/upload', () => jest.requireActual('@/platform/upload.web'))
jest.mock('@/platform/forgetPictures', () => jest.requireActual('@/platform/forgetPictures.web'))

const { planner, maya } = samplePeople
const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
  server = await startServer({ port: 0, dataFile: join(folder, 'data.json') })
  process.env.EXPO_PUBLIC_ORIGIN = server.url
  const identity = jest.requireActual<typeof import('@/platform/identity')>('@/platform/identity')
  await identity.signIn({ username: planner.email, password: 'Wenlow-2027!' })
})

afterAll(async () => {
  await server.close()
  rmSync(folder, { recursive: true })
})

const refuse = (method: string, path: string, after = false) =>
  fetch(`${server.url}/dev/refuse`, {
    method: 'POST',
    body: JSON.stringify({ method, path: `/api/social/v1${path}`, status: 500, body: { message: 'Not now.' }, after }),
  })

const openApp = () => {
  const { Provider } = jest.requireActual<typeof import('react-redux')>('react-redux')
  const { store } = jest.requireActual<typeof import('@/services/store/store')>('@/services/store/store')
  const { AuthProvider, useAuthContext } = jest.requireActual<typeof import('@/services/contexts/AuthContext')>(
    '@/services/contexts/AuthContext',
  )
  const { CircleProvider, useCircleContext } = jest.requireActual<typeof import('@/services/contexts/CircleContext')>(
    '@/services/contexts/CircleContext',
  )
  const { ProfileProvider, useProfileContext } = jest.requireActual<
    typeof import('@/services/contexts/ProfileContext')
  >('@/services/contexts/ProfileContext')
  const { useProfile } = jest.requireActual<typeof import('@/services/contexts/useProfile')>(
    '@/services/contexts/useProfile',
  )

  const useEverything = () => ({
    ...useAuthContext(),
    circles: useCircleContext(),
    profiles: useProfileContext(),
    own: useProfile(),
  })
  const app = { store } as { now: ReturnType<typeof useEverything>; store: typeof store }
  const Screen = () => {
    Object.assign(app, { now: useEverything() })
    return null
  }
  const circles = h(CircleProvider, null, h(Screen))
  const tree = h(AuthProvider, null, h(ProfileProvider, null, circles))
  act(() => void create(h(Provider, { store, children: tree })))
  return app
}

test('circles, invitations and profiles, as the screens use them', async () => {
  const app = openApp()
  const { tripsApi } = jest.requireActual<typeof import('@/services/api/tripsApi')>('@/services/api/tripsApi')
  const { showFailure } = jest.requireActual<typeof import('@/services/utils/failure')>('@/services/utils/failure')
  const { currentAlert } = jest.requireActual<typeof import('@/platform/alert')>('@/platform/alert')
  const circles = () => app.now.circles
  const first = () => circles().circles!.Records[0]!

  act(() => app.now.updateAuth({ isSignIn: true, isSignOut: false, user: { userId: planner.userId } }))
  await act(() => app.now.profiles.getMyProfile())
  expect(app.now.own.userProfile.email).toBe(planner.email)

  // Without the others, a circle created before the first load would look like the only one.
  await act(() => circles().createCircle({ Name: 'Sail' }))
  expect(circles().circles!.Records.length).toBeGreaterThan(1)
  await act(() => circles().deleteCircle(first().Id))

  await act(() => Promise.all([circles().getCircles(), circles().getCircleInvites('2020-01-01T00:00:00.000Z')]))
  expect(circles().isLoading).toBe(false)
  const before = circles().circles
  await act(() => circles().getCircles())
  expect(circles().circles).toBe(before)

  const { InvitationCode: code, CircleId, CircleName } = circles().invites!.Records[0]!
  await refuse('POST', `/circles-invitations/accept/${code}`)
  await act(() => expect(circles().acceptCircleInvitation(code, CircleId)).rejects.toThrow('Not now.'))
  expect(circles().invites!.Records).toHaveLength(1)
  expect(circles().isLoading).toBe(false)

  await refuse('GET', `/circles/details/${CircleId}`)
  await act(() => circles().acceptCircleInvitation(code, CircleId))
  expect(circles().invites!.Records).toEqual([])
  expect(first().Name).toBe(CircleName)
  await act(() => circles().leaveCircle(CircleId))
  // Leaving a circle succeeds if the user was removed meanwhile.
  await act(() => circles().leaveCircle(CircleId))

  // The circle was created with the response lost, and the next attempt finds it, also under another name.
  await refuse('POST', '/circles', true)
  await refuse('GET', '/circles')
  await act(() => expect(circles().createCircle({ Name: 'Surf' })).rejects.toThrow('Not now.'))
  await act(() => circles().createCircle({ Name: 'Surf & Turf' }))
  const { Id } = first()
  // A picture that can't be uploaded stops no invitation.
  const friend = { Name: 'Friend', Phone: '', ImageUrl: 'file:///deleted.jpg' }
  const Invitations = [maya.email, 'bo@example.com'].map(Email => ({ ...friend, Email }))
  await act(() => circles().createCircleInvitation({ CircleId: Id, Message: 'Hi!', Invitations }))
  const ids = first().Invitations!.map(invitation => invitation.Id)
  expect(ids).toHaveLength(2)

  // The invitations were sent with the response lost: one by phone number only, one to the circle's owner.
  const chosen = [
    { Name: '', Phone: '+14155550199' },
    { Name: 'Me', Phone: '', InvitedUserId: planner.userId },
  ]
  await refuse('POST', '/circles-invitations', true)
  await act(() => circles().createCircleInvitation({ CircleId: Id, Message: 'Hi!', Invitations: chosen }))
  ids.push(...first().Invitations!.flatMap(one => (ids.includes(one.Id) ? [] : one.Id)))
  expect(ids).toHaveLength(3)
  await act(() => circles().deleteCircleInvitations(Id, ids))
  await act(() => circles().updateCircle(Id, {}))
  await act(() => circles().getCircles())
  expect(first()).toMatchObject({ Name: 'Surf & Turf', Invitations: [] })
  expect(circles().circles!.Records.filter(({ Name }) => Name.startsWith('Surf'))).toHaveLength(1)

  await act(() => app.now.profiles.getProfile(planner.userId))
  expect(app.now.own.userProfile.address?.street).toBe('18 Larkspur Lane')
  await act(() => app.now.profiles.getProfile(maya.userId))
  expect(app.now.profiles.profileRelationship).toEqual(new Map([[maya.userId, 'high']]))

  act(() => app.now.updateAuth({ isNewAlerts: true }))
  await act(async () => {
    const late = circles().getCircles()
    const cutOff = app.store.dispatch(tripsApi.endpoints.deleteTrip.initiate('t1'))
    app.now.updateAuth({ isSignIn: false, isSignOut: true, user: null })
    const { error } = await cutOff
    showFailure(error)
    await late
  })
  expect(currentAlert()).toBeUndefined()
  expect(circles().circles).toBeUndefined()
  expect(app.now.own.profile).toEqual(new Map())
  expect(app.now.auth.isNewAlerts).toBe(false)

  // The pictures' uploads end at the sign-out.
  const { notifySignedOut } = jest.requireActual<typeof import('@/platform/session')>('@/platform/session')
  await act(async () => {
    const unsent = circles().createCircleInvitation({ CircleId: Id, Message: 'Hi!', Invitations })
    notifySignedOut()
    await expect(unsent).rejects.toThrow('Signed out.')
  })
})
