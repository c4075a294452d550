/*
 * Checks how the Trip Builder's state becomes a request body, and that body a local copy of the
 * trip. The cases start from the slice's real initial state and override the parts they are about.
 * New trips are expected to carry all fields, while resumed ones leave out a cover, circle or
 * theme that wasn't chosen.
 */
import type { RootState } from '@/services/store/store'
import { tripsSlice } from '@/services/store/tripsSlice'

import { builtTrip, copyOfTrip } from './builtTrip'

type TripsState = RootState['trips']

/**
 * With undefined as the state, the reducer starts from its initial state.
 */
const fresh = tripsSlice.reducer(undefined, { type: 'start' })
/**
 * The id is what makes `builtTrip` treat the trip as resumed. The old name differs from the
 * draft's, so a mix-up of the two would show.
 */
const resumed = { ...fresh.pushToTripBuilderTrip, id: 't1', name: 'Old name' }
/**
 * The values differ from the fallbacks, such as payment 2 instead of 1 and 4 adults instead of 1,
 * so an answer that gets lost fails the test.
 */
const group = {
  GroupType: 2,
  GroupPayType: 2,
  TravelOptions: [2, 1],
  BudgetType: 3,
  AdultsCount: 4,
  ChildrenCount: 2,
} as const
/**
 * The spread makes a mutable copy of the array, which `as const` has made readonly.
 */
const draft = { name: 'Lisbon', setting: { ...group, TravelOptions: [...group.TravelOptions] } }

/**
 * Overrides replace whole top-level fields, so a case that changes `editTrip` has to spread
 * `draft` itself.
 */
const trip = (state: Partial<TripsState>, cover = '') => builtTrip({ ...fresh, editTrip: draft, ...state }, 't1', cover)

// `toEqual` fails on additional fields, so this also shows that the two unknown flags aren't sent.
test('writes all fields of a new trip, with null for unknown ones', () => {
  expect(trip({ editTrip: { ...draft, isLocationDisabled: true, isDatesDisabled: true } })).toEqual({
    id: 't1',
    name: 'Lisbon',
    coverImage: '',
    circleId: null,
    themeId: null,
    location: null,
    startDate: null,
    endDate: null,
    setting: { ...group, IsOwnerGoing: true },
  })
})

// `toMatchObject` looks only at the fields listed, which lets a case name just what it is about.
// The solo draft has neither a payment type nor a number of adults, and both come out as 1.
test.each<[string, Partial<TripsState>, object]>([
  [
    'sends one adult and split payment for a solo trip',
    {
      isSoloTraveler: true,
      editTrip: { name: 'Solo', setting: { GroupType: 1, TravelOptions: [5], BudgetType: null } },
    },
    {
      setting: {
        GroupType: 1,
        GroupPayType: 1,
        TravelOptions: [5],
        BudgetType: null,
        AdultsCount: 1,
        ChildrenCount: null,
        IsOwnerGoing: true,
      },
    },
  ],
  [
    'sends the answer of a planner who stays at home',
    { editTrip: { ...draft, setting: { ...draft.setting, IsOwnerGoing: false } } },
    { setting: { ...group, IsOwnerGoing: false } },
  ],
  [
    'links the circle that the first page was opened with',
    { editTrip: { ...draft, circleId: 'c1' } },
    { circleId: 'c1' },
  ],
  [
    'links the circle whose trips tab opened the Trip Builder',
    { isFromCircleDetails: true, circleId: 'c2', editTrip: { ...draft, circleId: 'c1' } },
    { circleId: 'c2' },
  ],
  ['sends the theme', { tripsSearchParams: { ...fresh.tripsSearchParams, themeId: 7 } }, { themeId: 7 }],
])('%s', (_, state, expected) => expect(trip(state)).toMatchObject(expected))

test('sends the cover, circle and theme of a resumed trip only if they were chosen', () => {
  const untouched = trip({ pushToTripBuilderTrip: resumed })
  // Compares the key names, so that an unwanted `coverImage`, `circleId` or `themeId` fails even
  // with an empty value.
  expect(Object.keys(untouched).sort()).toEqual(['endDate', 'id', 'location', 'name', 'setting', 'startDate'])
  expect(trip({ pushToTripBuilderTrip: resumed }, 'trips/new.jpg')).toMatchObject({ coverImage: 'trips/new.jpg' })

  const held = { id: 't1', image: 'trips/old.jpg', themeId: 4, code: 'T-OLD' }
  // The ids match, so the image, theme and code of the held trip stay where the body says nothing
  // about them.
  expect(copyOfTrip(untouched, held)).toMatchObject({ ...held, name: 'Lisbon', setting: group })
  // With another id nothing is taken from `held`. The code is built from the id's first 12
  // characters, '6f1c2f9a-3d0', in upper case.
  const other = { ...trip({}), id: '6f1c2f9a-3d0e-4c65' }
  expect(copyOfTrip(other, held)).toMatchObject({ image: '', themeId: null, code: 'T-6F1C2F9A-3D0' })
})
