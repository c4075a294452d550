/*
 * Checks that asking again for a trip by name doesn't create it twice when the response comes late
 * or is lost. Each test puts its own fetch in place, which keeps a small trip list and answers GET
 * and POST from it. Screens opened one after another share the real store and the attempts kept
 * outside the hook, so a new screen can take up what an earlier one began.
 */
import { act } from 'react'
import { Provider } from 'react-redux'
import { create } from 'react-test-renderer'

import { AuthContext } from '@/services/contexts/AuthContext'
import { store } from '@/services/store/store'

import { tripsApi } from './tripsApi'
import { useCreateTripFromName } from './useCreateTripFromName'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

/**
 * The user id has to equal the plannerId of the trips below, since a trip is only found again if
 * this user plans it.
 */
const auth = { user: { userId: 'me' }, isSignIn: true, isSignOut: false, isInvitesChecked: true, isNewAlerts: false }

/** Renders a screen that creates trips, and unmounts it. */
const openScreen = () => {
  let make = async (_name: string): Promise<string | undefined> => undefined
  const Screen = () => {
    make = useCreateTripFromName()
    return null
  }
  const screen = (
    <Provider store={store}>
      <AuthContext value={{ auth, updateAuth: () => undefined }}>
        <Screen />
      </AuthContext>
    </Provider>
  )
  let drawn: ReturnType<typeof create>
  act(() => {
    drawn = create(screen)
  })
  // The wrapper reads the variable at call time, so it uses the function from the latest render.
  return { make: (name: string) => make(name), leave: () => act(() => drawn.unmount()) }
}

const realFetch = globalThis.fetch
afterAll(() => {
  globalThis.fetch = realFetch
})

// Unused cache entries would keep timers running.
afterEach(async () => {
  // Running queries finish first, so that none of them answers into the state after its reset.
  await Promise.all(store.dispatch(tripsApi.util.getRunningQueriesThunk()))
  store.dispatch(tripsApi.util.resetApiState())
  await new Promise(requestAnimationFrame)
})

beforeAll(() => void jest.spyOn(console, 'error').mockImplementation())

test('a retry from a remounted screen creates no second trip, but a later request does', async () => {
  const trips: object[] = []
  let answer = () => undefined as void
  globalThis.fetch = (async ({ method }: Request) => {
    if (method === 'GET') return Response.json(trips)
    const tripId = `t${trips.length + 1}`
    // Listed before the response is held back, so a GET can already find a trip whose POST is
    // still pending.
    trips.push({ id: tripId, name: 'Lisbon', planner: { plannerId: 'me' } })
    await new Promise<void>(resolve => (answer = resolve))
    return Response.json({ tripId })
  }) as typeof fetch
  const until = async (count: number) => {
    while (trips.length < count) await new Promise(setImmediate)
    await new Promise(setImmediate)
    answer()
  }

  const first = openScreen()
  const slow = first.make('Lisbon')
  first.leave()
  const second = openScreen()
  const again = second.make('Lisbon')
  await until(1)
  // The second request looks up the trip by name: no ids were known before the first attempt, so
  // t1 counts as new.
  expect(await Promise.all([slow, again])).toEqual(['t1', 't1'])
  second.leave()

  const third = openScreen()
  // The second screen was still open when its trip arrived, which ended the attempt, so the same
  // name now makes t2.
  const another = third.make('Lisbon')
  await until(2)
  expect(await another).toBe('t2')
  third.leave()
})

test.each([
  ['takes over a trip created with a lost response if the trips before it are known', true, 'new'],
  ['creates a trip without a trip list, and takes over no older one of that name', false, undefined],
])('%s', async (_, isListKnown, found) => {
  const old = { id: 'old', name: 'Porto', planner: { plannerId: 'me' } }
  let trips: object[] | undefined = isListKnown ? [old] : undefined
  const sent: string[] = []
  globalThis.fetch = (async ({ method }: Request) => {
    sent.push(method)
    if (method === 'GET') return trips ? Response.json(trips) : new Response(null, { status: 500 })
    trips = [old, { ...old, id: 'new' }]
    throw new TypeError('Network request failed')
  }) as typeof fetch
  const refresh = () => store.dispatch(tripsApi.endpoints.getTrips.initiate(undefined, { forceRefetch: true }))
  await refresh()
  // The second refresh fails: with a known list, the old trip stays cached beside the error;
  // otherwise there is still no list.
  trips = undefined
  await refresh()
  sent.length = 0

  const screen = openScreen()
  // With a list, the earlier ids are just 'old', so the lookup returns 'new'. Without one nothing
  // is looked up, and the rejection becomes undefined here.
  expect(await screen.make('Porto').catch(() => undefined)).toBe(found)
  expect(sent).toContain('POST')
  screen.leave()
})
