import type { Trip, TripInvite } from '@/services/records/trips'

import { travellerAnswer } from './edit/travellerAnswer'
import { datesText, partyText, themeText, travelOptionsText } from './edit/tripTexts'
import { nextMark } from './nextMark'
import { openedTrip } from './openedTrip'

test.each([
  [{}, '0 Adult'],
  [{ AdultsCount: 1, ChildrenCount: 3 }, '1 Adult 3 Children'],
  [{ AdultsCount: 2, ChildrenCount: 1 }, '2 Adults 1 Child'],
  [{ AdultsCount: 2, ChildrenCount: null }, '2 Adults'],
])('writes the party %j', (party, text) => expect(partyText(party)).toBe(text))

test.each([
  [[2, 4], 'Flight, Car Rental'],
  [[5], ''],
  [undefined, ''],
])('names the travel options %j', (TravelOptions, text) => expect(travelOptionsText({ TravelOptions })).toBe(text))

test('finds a theme by its number, and shortens the long names', () => {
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

test('writes dates only when both are known, whatever time stands behind them', () => {
  expect(datesText({ startDate: '2027-03-05', endDate: '2027-03-09T00:00:00Z' })).toBe('03/05/2027-03/09/2027')
  expect(datesText({ startDate: '2027-03-05', endDate: null })).toBe('')
})

describe('the opened trip', () => {
  const trip = { id: 'b', image: 'b.jpg', setting: { AdultsCount: 2 } } as Trip

  test('has its own setting and cover, not those of the trip before', () => {
    expect(openedTrip(trip, { id: 'a', image: 'a.jpg', setting: { AdultsCount: 9 } })).toEqual(trip)
  })

  test('keeps what this device has just written', () => {
    const { setting, image } = openedTrip(trip, { id: 'b', setting: { AdultsCount: 4 } }, 'new.jpg')
    expect([setting, image]).toEqual([{ AdultsCount: 4 }, 'new.jpg'])
  })
})

test('asks next for invitations after the newest one', () => {
  const at = (...times: (string | undefined)[]) => times.map(CreatedAt => ({ CreatedAt }) as TripInvite)
  expect(nextMark(at('2027-01-01T10:00:00.000Z', '2027-01-01T10:05:00.250Z'))).toBe('2027-01-01T10:05:00.251Z')
  expect(nextMark(at('soon', '2027-01-01T10:00:00.000Z', undefined))).toBe('2027-01-01T10:00:00.001Z')
  expect(nextMark(at(undefined))).toBeUndefined()
})

test('names the record of an invited person who has an account, and leaves out what is unknown', () => {
  const changes = { AdultsCount: 2 }
  const sent = (own: object) => JSON.parse(JSON.stringify(travellerAnswer(own, changes)))
  expect(sent({ Id: '7', TripInviteId: '8', TravellerType: 'TRIP_TRAVELLER' })).toEqual({ ...changes, Id: '7', TripInviteId: '8' })
  expect(sent({ Id: '7', TripInviteId: '8', TravellerType: 'TRIP_INVITE' })).toEqual({ ...changes, TripInviteId: '8' })
  expect(sent({})).toEqual(changes)
})
