import type { ActivityProduct, ActivityTraveler } from '@/services/records/activities'
import type { TripPlanItem } from '@/services/records/trips'

import {
  activitiesSlice,
  initBookerContact2,
  selectActivity,
  setDates,
  updateActivityBookerInfo2,
  updateActivityPriceSummary,
  updateActivityTraveler,
} from './activitiesSlice'
import {
  addStaysRoom,
  bulkBookingSlice,
  goToNextStep,
  setBulkBookingData,
  skipNextStep,
  updateChildren,
  updateChildrenAge,
} from './bulkBookingSlice'
import { carsSlice, resetCarsState, setCarsFilter, setIsBetweenAgeRange } from './carsSlice'
import { flightFilterSlice, resetAllFilters, setAirlines, toggleAllAirlines, updateStops } from './flightFilterSlice'
import {
  flightsSlice,
  removeFlight,
  resetFlightAllPassengerInfo,
  setDefaultTravelerNames,
  updateFlightPassengerInfo,
  updateFlightsByField,
  updatePassengersInfo,
  updateTraveler,
} from './flightsSlice'

type Action = { type: string }
type Slice = { reducer: (state: undefined, action: never) => object }

const after = ({ reducer }: Slice, ...actions: Action[]) =>
  actions.reduce((state, action) => reducer(state as never, action as never), reducer(undefined, { type: '' } as never))

const ages = (...list: number[]) => list.map(age => ({ age }))
const traveler = (Type: number, IsPrimary = false) => expect.objectContaining({ Type, IsPrimary, GivenName: '' })
const [home, away] = [{ code: 'SFO' }, { code: 'CUN' }] as never[]

test.each<[string, Slice, Action[], object]>([
  [
    'saved passengers become infants and children by their age',
    flightsSlice,
    [updatePassengersInfo({ adults: 2, children: [...ages(0, 1, 2, 17), {}], infantSeatsRequired: true })],
    {
      passengerInfo: {
        adults: 2,
        infants: ages(0, 1),
        children: ages(2, 17),
        isInSeat: true,
        isInLap: false,
      },
    },
  ],
  [
    'each passenger of the form is a traveller: adults, children, infants',
    flightsSlice,
    [
      updateFlightPassengerInfo({ field: 'infants', value: [{ age: null }] }),
      updateFlightPassengerInfo({ field: 'children', value: [{ age: null }] }),
      updateFlightPassengerInfo({ field: 'adults', value: 2 }),
    ],
    {
      travelers: {
        'traveler-1': traveler(0, true),
        'traveler-2': traveler(0),
        'traveler-3': traveler(1),
        'traveler-4': traveler(2),
      },
    },
  ],
  [
    'saved passengers bring the same order',
    flightsSlice,
    [resetFlightAllPassengerInfo({ value: { adults: 1, children: ages(1, 5) } })],
    { travelers: { 'traveler-1': traveler(0, true), 'traveler-2': traveler(1), 'traveler-3': traveler(2) } },
  ],
  [
    'a typed name outlives the one from the profile',
    flightsSlice,
    [
      updateTraveler({ travelerName: 'traveler-1', field: 'GivenName', value: 'Cleo' }),
      setDefaultTravelerNames({ firsName: 'Chloe', lastName: 'Baker' }),
    ],
    { travelers: { 'traveler-1': expect.objectContaining({ GivenName: 'Cleo', Surname: 'Baker' }) } },
  ],
  [
    'a removed flight leaves the others',
    flightsSlice,
    [updateFlightsByField({ field: 'multiCity', value: [{ from: home }, {}, { from: away }] }), removeFlight(1)],
    { multiCity: [{ from: home }, { from: away }] },
  ],
  [
    'new results tick their airlines and leave the other ticks',
    flightFilterSlice,
    [toggleAllAirlines({ switched: false, airlinesList: { AA: 1 } }), setAirlines({ DL: {}, UA: {} })],
    { airlines: { AA: false, DL: true, UA: true } },
  ],
  [
    'a new search has no filters',
    flightFilterSlice,
    [updateStops({ 0: true }), setAirlines({ DL: {} }), resetAllFilters()],
    after(flightFilterSlice),
  ],
  [
    'one kind of car filter leaves the others, and the age box outlives a reset',
    carsSlice,
    [setIsBetweenAgeRange(false), resetCarsState(), setCarsFilter({ carClassTags: ['Economy'] })],
    {
      isBetweenAgeRange: false,
      filter: { carClassTags: ['Economy'], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] },
    },
  ],
  [
    'prices by age start with one adult',
    activitiesSlice,
    [updateActivityPriceSummary({ ADULT: 45.5, CHILD: 30, INFANT: 0 })],
    { travelers: { adults: 1, children: 0, infants: 0 } },
  ],
  [
    'a picked activity takes the date of the search',
    activitiesSlice,
    [setDates({ date: { from: '2031-05-02 00:00:00' } }), selectActivity({ productCode: '1P1' } as ActivityProduct)],
    { selectedActivityDate: '2031-05-02 00:00:00', selectedActivity: { productCode: '1P1' } },
  ],
])('%s', (_, slice, actions, expected) => {
  const state = after(slice, ...actions)
  expect(state).toEqual({ ...state, ...expected })
})

const contact = { GivenName: 'Chloe', Surname: 'Baker', Email: 'c@example.com', Phone: '+15550100' }

const bookers = (...actions: Action[]) =>
  (after(activitiesSlice, ...actions) as { bookerInfo2: ActivityTraveler[] }).bookerInfo2

test.each([
  [{ children: 1, adults: 2 }, ['Mr. Chloe ADULT 0 primary', 'Mr.  ADULT 0', 'Mstr.  CHILD 1']],
  [{ traveler: 3 }, ['Mr. Chloe TRAVELER 0 primary', 'Mr.  TRAVELER 0', 'Mr.  TRAVELER 0']],
  [{ infants: 1, seniors: 2, adults: 0 }, ['Mr.  SENIOR 1', 'Mr.  SENIOR 1', 'Mstr.  INFANT 1']],
])('%j take part under one contact', (counts, expected) => {
  const none = updateActivityPriceSummary({})
  const list = bookers(none, updateActivityTraveler(counts), initBookerContact2(contact))
  expect(list.every(({ Email, Phone }) => Email === contact.Email && Phone === contact.Phone)).toBe(true)
  expect(
    list.map(({ NamePrefix, GivenName, AdditionalInfo, Type, IsPrimary }) =>
      [NamePrefix, GivenName, AdditionalInfo[0]?.answer, Type, ...(IsPrimary ? ['primary'] : [])].join(' '),
    ),
  ).toEqual(expected)
})

test('contact data is shared by all travellers, names and answers are not', () => {
  const answer = (text: string) => ({ AdditionalInfo: [{ question: 'HEIGHT', answer: text }] })
  const [first, second] = bookers(
    updateActivityTraveler({ adults: 2 }),
    initBookerContact2(contact),
    updateActivityBookerInfo2({ key: 1, data: { GivenName: 'Maya' } }),
    updateActivityBookerInfo2({ key: 1, data: { Email: 'm@example.com' } }),
    updateActivityBookerInfo2({ key: 1, data: answer('170') }),
    updateActivityBookerInfo2({ key: 1, data: answer('172') }),
  )
  expect(first).toMatchObject({
    GivenName: 'Chloe',
    Email: 'm@example.com',
    AdditionalInfo: [{ question: 'AGEBAND' }],
  })
  expect(second).toMatchObject({ GivenName: 'Maya', Email: 'm@example.com' })
  expect(second?.AdditionalInfo).toEqual([
    { question: 'AGEBAND', answer: 'ADULT' },
    { question: 'HEIGHT', answer: '172' },
  ])
})

const stay = (Id: string) =>
  ({
    Id,
    EntityType: 'stays',
    EntityInfo: { searchRequest: { Rooms: [{ AdultsCount: 2 }] } },
  }) as TripPlanItem
const plan = ['a', 'b', 'c', 'd'].map(stay)

test.each([
  [[goToNextStep()], 2],
  [[skipNextStep()], 3],
  [[goToNextStep(), goToNextStep(), skipNextStep(), goToNextStep()], 4],
])('the checkout of a group plan stays within its items (%#)', (steps, position) => {
  expect(after(bulkBookingSlice, setBulkBookingData(plan), ...steps)).toMatchObject({
    currentActiveItem: position,
  })
})

test('only the item in checkout changes', () => {
  const { bookingData } = after(
    bulkBookingSlice,
    setBulkBookingData(plan),
    goToNextStep(),
    addStaysRoom(),
    updateChildren({ index: 0, value: 1 }),
    updateChildrenAge({ roomIndex: 0, childIndex: 0, value: '7' }),
    updateChildren({ index: 1, value: -1 }),
  ) as { bookingData: TripPlanItem[] }
  expect(bookingData[1]?.EntityInfo.searchRequest).toEqual({
    Rooms: [
      { AdultsCount: 2, KidsAges: [7] },
      { AdultsCount: 1, KidsAges: [] },
    ],
  })
  expect([bookingData[0], ...bookingData.slice(2)]).toEqual([plan[0], ...plan.slice(2)])
})
