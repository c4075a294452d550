import type { Circle } from '@/services/records/social'
import type { Trip } from '@/services/records/trips'

import { addressForm, allowStored, nameForm, splitStringAtFirstSpace } from './accountRules'
import { activeTrips, homeText, mutualCircles, ownedCircles } from './profileTexts'

const valid = undefined

test.each([
  [nameForm.middleName(''), valid],
  [nameForm.middleName('Mary-Ann Lou'), valid],
  [
    nameForm.middleName('M.'),
    'Please enter a valid middle name using only alphabetic characters, hyphens, and spaces.',
  ],
  [nameForm.firstName('A-'), 'Your first name is too short. It should have at least 2 characters.'],
  [allowStored("O'Connor", nameForm.lastName)("O'Connor"), valid],
  [allowStored('', nameForm.lastName)(''), 'Please enter your last name.'],
  [addressForm.zipCode(' K1A 0B1 '), valid],
  [addressForm.zipCode('   '), 'Please enter your zip code.'],
  [addressForm.zipCode('94110-1234'), 'Please enter a valid zip code using only alphanumeric or numeric characters.'],
  [addressForm.zipCode('123'), 'Zip code is too short. It should have at least 4 characters.'],
  [addressForm.zipCode('12345678'), 'Zip code is too long. It should have a maximum of 7 characters.'],
  [addressForm.state('', { country: 'Canada' }), 'Please select your state/province.'],
  [addressForm.state('', { country: 'FR' }), valid],
  [addressForm.city('St. Louis'), 'Please enter a valid city using only alphabetic characters, hyphens, and spaces.'],
  [splitStringAtFirstSpace('Ada Mary Ann'), ['Ada', 'Mary Ann']],
  [splitStringAtFirstSpace('Ada'), ['Ada', '']],
  [homeText({ city: 'Austin', state: 'texas', country: 'US' }), 'Lives in Austin, TX, US'],
  [homeText({ city: 'Albany', state: 'New York', country: '' }), 'Lives in Albany, New York'],
  [homeText({ city: '', state: 'TX', country: 'US' }), ''],
])('account rules and texts: %j', (actual, expected) => {
  expect(actual).toEqual(expected)
})

test('a profile shows the trips with a confirmed traveller among the first three that are not past', () => {
  const trip = (
    id: string,
    status: string,
    plannerId: string,
    IsOwnerGoing: boolean,
    numberOfTravellersGoing: number,
  ) => ({ id, status, planner: { plannerId }, setting: { IsOwnerGoing }, numberOfTravellersGoing }) as Trip
  const trips = [
    trip('over', 'Past', 'me', true, 3),
    trip('mine', 'Planning', 'me', true, 0),
    trip('mine without me', 'Active', 'me', false, 4),
    trip('theirs', 'Upcoming', 'them', false, 1),
    trip('one too many', 'Upcoming', 'me', true, 2),
  ]
  expect(activeTrips(trips, 'me').map(({ id }) => id)).toEqual(['mine', 'theirs'])
})

test('owned and mutual circles are sorted by name', () => {
  const circle = (Name: string, ...members: string[]) => {
    const Members = members.map((UserId, index) => ({ UserId, Role: index === 0 ? 'OWNER' : 'MEMBER' }))
    return { Id: Name, Name, ...(members.length > 0 && { Members }) } as Circle
  }
  const circles = [
    circle('beta', 'me'),
    circle('Alpha', 'me', 'them'),
    circle('alpha', 'me'),
    circle('Zed', 'me'),
    circle('Joined', 'them', 'me'),
    circle('No members'),
  ]
  expect(ownedCircles(circles, 'me').map(({ Name }) => Name)).toEqual(['Alpha', 'Zed', 'alpha'])
  expect(mutualCircles(circles, 'me', 'them').map(({ Name }) => Name)).toEqual(['Alpha', 'Joined'])
})
