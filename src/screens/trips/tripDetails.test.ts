import type { TripInvite, TripTraveller } from '@/services/records/trips'

import { findOwnTraveller, travellerAnswer } from './edit/travellerAnswer'
import { datesText, partyText, themeText, travelOptionsText } from './edit/tripTexts'
import { nextMark } from './useTripInvites'

test.each([
  [{}, '0 Adult'],
  [{ AdultsCount: 1, ChildrenCount: 3 }, '1 Adult 3 Children'],
  [{ AdultsCount: 2, ChildrenCount: 1 }, '2 Adults 1 Child'],
  [{ AdultsCount: 2, ChildrenCount: null }, '2 Adults'],
])('formats the party %j', (party, text) => expect(partyText(party)).toBe(text))

test.each([
  [[2, 4], 'Flight, Car Rental'],
  [[5], ''],
  [undefined, ''],
])('names the travel options %j', (TravelOptions, text) => expect(travelOptionsText({ TravelOptions })).toBe(text))

test('finds a theme by its id and shortens long names', () => {
  const themes = [
    { ThemeId: '1', Name: 'Bachelor Party' },
    { ThemeId: '13', Name: 'Theatre (Broadway etc)' },
  ]
  expect([1, 13, 7, null].map(id => themeText(id, themes))).toEqual([
    'Bachelor Party',
    'Theatre Trip',
    'Not specified',
    'Not specified',
  ])
})

test('formats dates only if both are set, and ignores their time', () => {
  expect(datesText({ startDate: '2027-03-05', endDate: '2027-03-09T00:00:00Z' })).toBe('03/05/2027-03/09/2027')
  expect(datesText({ startDate: '2027-03-05', endDate: null })).toBe('')
})

test('requests invitations from 1 ms after the newest one', () => {
  const at = (...times: (string | undefined)[]) => times.map(CreatedAt => ({ CreatedAt }) as TripInvite)
  expect(nextMark(at('2027-01-01T10:00:00.000Z', '2027-01-01T10:05:00.250Z'))).toBe('2027-01-01T10:05:00.251Z')
  expect(nextMark(at('soon', '2027-01-01T10:00:00.000Z', undefined))).toBe('2027-01-01T10:00:00.001Z')
  expect(nextMark(at(undefined))).toBeUndefined()
})

test('prefers the record with the own user id to an invitation by address', () => {
  const traveller = (travellerInfo: object) => ({ travellerInfo }) as TripTraveller
  const invited = traveller({ Id: '1', TravellerUserId: '', Email: 'Ann@example.com' })
  const linked = traveller({ Id: '2', TravellerUserId: 'u1', Email: '' })
  const texted = traveller({ Id: '3', Phone: '+1(415)555-0101' })
  const own = { user: { userId: 'u1' }, userAttributes: { email: 'ann@example.com', phone_number: '+14155550101' } }
  expect(findOwnTraveller([invited, linked], own)?.Id).toBe('2')
  expect(findOwnTraveller([invited], own)?.Id).toBe('1')
  expect(findOwnTraveller([texted], own)?.Id).toBe('3')
})

test('sends `Id` only for a TRIP_TRAVELLER, and no missing fields', () => {
  const changes = { AdultsCount: 2 }
  const sent = (own: object) => JSON.parse(JSON.stringify(travellerAnswer(own, changes)))
  expect(sent({ Id: '7', TripInviteId: '8', TravellerType: 'TRIP_TRAVELLER' })).toEqual({
    ...changes,
    Id: '7',
    TripInviteId: '8',
  })
  expect(sent({ Id: '7', TripInviteId: '8', TravellerType: 'TRIP_INVITE' })).toEqual({ ...changes, TripInviteId: '8' })
  expect(sent({})).toEqual(changes)
})
