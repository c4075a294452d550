import type { SelectedTrip, TripTraveller } from '@/services/records/trips'

import { roomsFor, staySearchOf } from '../shared/staySearch'
import { travelerCounts, travelerEntries } from '../shared/travelerEntries'
import { answersText, canNudge, inOrder, overviewCounts, planProgress, wishlistProgress } from './progress'

const wish = (TripListId: string, totalLikes = 0, totalDislikes = 0) => ({
  TripListId,
  VoteCounts: { totalLikes, totalDislikes },
})
const vote = (tripListId: string, userId: string) => ({ tripListId, userId })

test.each([
  [
    'no votes in the summary',
    [wish('a', 2), wish('b'), wish('c', 1)],
    [],
    {},
    1,
    { voters: 1, travelers: 1, unvoted: 3 },
  ],
  [
    'voters known from the votes alone',
    [wish('a')],
    [vote('a', '1'), vote('x', '1'), vote('x', '2')],
    {},
    4,
    { voters: 2, travelers: 4, unvoted: 0 },
  ],
  [
    'one item with more votes than voters',
    [wish('a', 2, 1)],
    [],
    { uniqueVoters: 2, totalTravelers: 5 },
    1,
    { voters: 3, travelers: 5, unvoted: 1 },
  ],
])('wishlist: %s', (_, items, votes, summary, going, expected) =>
  expect(wishlistProgress(items, votes, summary, going)).toEqual(expected),
)

test('calls plan items new for two days', () => {
  const now = Date.parse('2027-03-10T12:00:00Z')
  const at = (hours: number) => ({ CreatedAt: new Date(now - hours * 3_600_000).toISOString() })
  expect(planProgress([at(47), at(49), { CreatedAt: 'soon' }], undefined, 2, now)).toEqual({
    purchased: 0,
    travelers: 2,
    added: 1,
  })
})

const facts = { isOwner: false, hasWishes: false, hasPlan: false, hasTravelers: true, isGoing: null, going: 3 }
test.each([
  [{}, true],
  [{ isGoing: false }, false],
  [{ isGoing: false, going: 1 }, true],
  [{ isOwner: true }, true],
  [{ isOwner: true, hasTravelers: false }, false],
  [{ isOwner: true, hasWishes: true, hasPlan: true }, false],
])('offers reminders when %j: %s', (changes, expected) => expect(canNudge({ ...facts, ...changes })).toBe(expected))

const traveler = (id: string, IsGoing: boolean | null, isFromCircle = false) =>
  ({
    profile: { userId: id, name: id, lastName: '', email: '', picture: '' },
    travellerInfo: { Id: id, TripInviteId: isFromCircle ? undefined : id, IsGoing },
    isFromCircle,
  }) as TripTraveller

const trip: SelectedTrip = { planner: { plannerId: 'p' }, setting: { IsOwnerGoing: true } }
const circle = {
  Invitations: ['x', 'y'].map(Id => ({ Id, Name: Id, Email: '', ImageUrl: '', Status: 'PENDING' as const })),
}

test('lists and counts everybody once', () => {
  const travelers = [traveler('b', null), traveler('c', false), traveler('a', true, true)]
  const entries = travelerEntries(trip, travelers, circle)
  expect(entries.map(({ key }) => key)).toEqual(['planner', 'a', 'b', 'c', 'x', 'y'])
  expect(answersText(travelerCounts(entries))).toBe('2 going • 1 not going • 3 invited')
  expect(inOrder(entries).map(({ key }) => key)).toEqual(['a', 'b', 'c', 'x', 'y'])

  const invited = traveler('', null)
  invited.profile.email = 'ida@example.com'
  const Invitations = circle.Invitations.slice(0, 1).map(one => ({ ...one, Email: 'Ida@example.com' }))
  expect(travelerCounts(travelerEntries(trip, [invited], { Invitations })).invited).toBe(1)
})

test.each([
  ['no setting yet', { planner: { plannerId: 'p' } }, [], { going: 1, notGoing: 0, invited: 0 }],
  ['an own entry', trip, [traveler('p', false)], { going: 0, notGoing: 1, invited: 0 }],
  ['no planner known', {}, [traveler('a', true)], { going: 1, notGoing: 0, invited: 0 }],
])('counts a planner with %s', (_, of, travelers, expected) =>
  expect(travelerCounts(travelerEntries(of as SelectedTrip, travelers))).toEqual(expected),
)

test.each([
  [true, undefined, [2, 0, 0]],
  [false, undefined, [1, 0, 0]],
  [null, undefined, [1, 0, 0]],
  [undefined, undefined, [1, 0, 0]],
  [true, false, [2, 0, 0]],
  [null, true, [2, 0, 0]],
  [false, false, [1, 1, 0]],
])('counts a planner in the overview: setting %s, own record %s', (IsOwnerGoing, listed, expected) => {
  const of = { ...trip, setting: { IsOwnerGoing } }
  const travelers = [traveler('a', true), ...(listed === undefined ? [] : [traveler('p', listed)])]
  const { going, notGoing, invited } = overviewCounts(of, travelerEntries(of, travelers))
  expect([going, notGoing, invited]).toEqual(expected)
})

test('searches for stays as the trip wants them', () => {
  expect(roomsFor(10).map(({ AdultsCount }) => AdultsCount)).toEqual([4, 4, 2])
  const component = (short_name: string, type: string) => ({ long_name: '', short_name, types: [type] })
  expect(
    staySearchOf({
      startDate: '2027-03-05 00:00:00',
      endDate: '2027-03-09',
      setting: { BudgetType: 2 },
      location: { address_components: [component('ON', 'region'), component('CA', 'country')] },
      themeId: 3,
    }),
  ).toEqual({ CheckInDate: '2027-03-05', CheckOutDate: '2027-03-09', Budget: 'COMFORT', CountryCode: 'CA', themeId: 3 })
  expect(staySearchOf({}, 1)).toMatchObject({
    CheckInDate: '',
    Budget: null,
    CountryCode: '',
    Rooms: [{ AdultsCount: 1 }],
  })
})
