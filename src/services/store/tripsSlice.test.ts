import type { Trip } from '@/services/records/trips'

import {
  resetTripCreationState,
  setEditTrip,
  setExistingTrips,
  setPushToTripBuilderTrip,
  setSelectedTrip,
  setSourceScreen,
  setTags,
  setThemeId,
  setTripDetails,
  setTripExploreId,
  tripsSlice,
} from './tripsSlice'

const { reducer } = tripsSlice

type Action = Parameters<typeof reducer>[1]

const initial = reducer(undefined, { type: 'start' })
const after = (...actions: Action[]) => actions.reduce(reducer, initial)
const trip = { id: 't1', name: 'Lisbon' } as Trip
const deleted = (id: string) => ({
  type: 'tripsApi/executeMutation/fulfilled',
  meta: { arg: { endpointName: 'deleteTrip', originalArgs: id } },
})

test.each<[string, Action[], object]>([
  ['ticks a trip', [setExistingTrips('a')], { existingTripsDraft: { a: true } }],
  ['takes a tick back', [setExistingTrips('a'), setExistingTrips('a')], { existingTripsDraft: { a: false } }],
  [
    'keeps nothing for an empty source field',
    [setSourceScreen({ sourceScreen: 'AddToTripList', entityId: '', description: 'Stay' })],
    { sourceScreen: 'AddToTripList', sourceEntityId: null, sourceSearchRequest: null, sourceDescription: 'Stay' },
  ],
  [
    'fills what a resumed trip lacks and drops what it does not need',
    [setPushToTripBuilderTrip({ ...trip, startDate: '2031-05-02' })],
    {
      pushToTripBuilderTrip: {
        ...initial.pushToTripBuilderTrip,
        id: 't1',
        name: 'Lisbon',
        startDate: '2031-05-02',
      },
    },
  ],
  [
    'lets trip details overwrite the theme, and keeps the tags',
    [setThemeId(3), setTags(['7']), setTripDetails({ themeId: 5, page: 0 })],
    { tripsSearchParams: { themeId: 5, page: 0, filter: { facilitisFilter: ['7'] } } },
  ],
  [
    'ends a trip creation without touching the rest',
    [
      setThemeId(3),
      setTags(['7']),
      setSelectedTrip(trip),
      setTripExploreId('t1'),
      setEditTrip({ name: 'Draft', setting: { GroupType: 2 } }),
      setPushToTripBuilderTrip(trip),
      resetTripCreationState(),
    ],
    {
      ...initial,
      tripsSearchParams: { themeId: null, filter: { facilitisFilter: ['7'] } },
      selectedTrip: trip,
      tripExploreId: 't1',
    },
  ],
  ['books nothing for a deleted trip', [setTripExploreId('t1'), deleted('t1')], { tripExploreId: '' }],
  [
    'goes on booking for a trip while another is deleted',
    [setTripExploreId('t1'), deleted('t2')],
    { tripExploreId: 't1' },
  ],
])('%s', (_, actions, expected) => {
  const state = after(...actions)
  expect(state).toEqual({ ...state, ...expected })
})

test('keeps the identity of the selected trip', () => {
  expect(after(setSelectedTrip(trip)).selectedTrip).toBe(trip)
})
