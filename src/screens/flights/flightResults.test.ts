import type { FlightLegRequest, FlightOption, SelectedFlight } from '@/services/records/flights'
import {
  flightFilterSlice,
  setActiveStatusOn,
  setFlightTimes,
  updateAirlines,
  updateSortBy,
  updateStops,
} from '@/services/store/flightFilterSlice'
import { FilterOptions } from '@/services/utils/options'

import { generateLegs, requestOfLeg } from './flightLegs'
import { getTag, visibleFlights } from './flightResults'
import { clockText, dayOffsetText } from './flightTexts'

const { reducer } = flightFilterSlice

type Row = [id: string, carrier: string, stops: number, minutes: number, fare: number, leaves: string, lands: string]

const rows: Row[] = [
  ['morning', 'AA', 0, 420, 300, '11:59:59', '19:00:00'],
  ['noon', 'DL', 1, 450, 200, '12:00:00', '21:30'],
  ['night', 'AA', 2, 600, 200, '23:10', '01:30:00'],
]
const options = rows.map(
  ([itineraryId, flightCarrierCode, numberofStops, elapsedTimeInMinutes, farePerPerson, departureTime, arrivalTime]) =>
    ({
      itineraryId,
      summary: {
        numberofStops,
        elapsedTimeInMinutes,
        firstFlight: { flightCarrierCode, departureTime },
        lastFlight: { arrivalTime },
        pricingInfo: { farePerPerson },
      },
    }) as FlightOption,
)

const any = { start: null, end: null }
const leaving = {
  departTime: { start: '05:00:00', end: '11:59:59' },
  arrivalTime: any,
  selectedDepartOption: 2,
  selectedArriveTime: null,
}
const landing = {
  departTime: any,
  arrivalTime: { start: '00:00:00', end: '04:59:59' },
  selectedDepartOption: null,
  selectedArriveTime: 1,
}

test.each([
  ['nothing is on', [updateSortBy(2), updateStops({ 0: true })], ['morning', 'noon', 'night']],
  [
    'only some numbers of stops pass',
    [setActiveStatusOn(FilterOptions.STOPS), updateStops({ 0: true, 1: false })],
    ['morning'],
  ],
  [
    'all numbers of stops of another leg pass',
    [setActiveStatusOn(FilterOptions.STOPS), updateStops({ 0: true })],
    ['morning', 'noon', 'night'],
  ],
  ['flights take seven hours at most', [setActiveStatusOn(FilterOptions.DURATION)], ['morning']],
  [
    'one airline is out',
    [setActiveStatusOn(FilterOptions.AIRLINES), updateAirlines({ AA: true, DL: false })],
    ['morning', 'night'],
  ],
  ['they leave in the morning', [setActiveStatusOn(FilterOptions.FLIGHT_TIME), setFlightTimes(leaving)], ['morning']],
  [
    'they land early, on whatever day',
    [setActiveStatusOn(FilterOptions.FLIGHT_TIME), setFlightTimes(landing)],
    ['night'],
  ],
  [
    'the cheapest come first',
    [setActiveStatusOn(FilterOptions.SORT_BY), updateSortBy(2)],
    ['noon', 'night', 'morning'],
  ],
  ['the fastest come first', [setActiveStatusOn(FilterOptions.SORT_BY), updateSortBy(3)], ['morning', 'noon', 'night']],
])('filters the results when %s', (_, actions, expected) => {
  const filter = actions.reduce<ReturnType<typeof reducer>>(reducer, reducer(undefined, { type: '' }))
  expect(visibleFlights(options, filter, 7).map(({ itineraryId }) => itineraryId)).toEqual(expected)
})

test.each([
  [200, 420, 'CHEAPEST'],
  [201, 420, 'FASTEST'],
  [201, 400, 'NONSTOP'],
])('the first matching tag is shown (%s, %s)', (lowestFare, shortest, tag) => {
  const { summary } = options[0]!
  const own = { ...summary, pricingInfo: { ...summary.pricingInfo, farePerPerson: 200 } }
  const figures = {
    pricesRange: { lowest: lowestFare, highest: 900 },
    flightDurations: { lowest: shortest, highest: 900 },
    airlinesWithLowestPrice: [],
    lowestPriceByStops: [],
  }
  expect(getTag(own, figures)).toBe(tag)
})

test('choosing a flight keeps the choices of earlier legs and drops those of later ones', () => {
  const flight = (flightNumber: string) => [{ flightNumber } as SelectedFlight]
  const leg = (departureLocation: string, number: string): FlightLegRequest => ({
    departureLocation,
    arrivalLocation: '',
    departureDatetime: '',
    selectedFlights: flight(number),
  })
  const legs = generateLegs([leg('A', '1'), leg('B', '2'), leg('C', '3')], 2, flight('new'))
  expect(legs.map(({ selectedFlights }) => selectedFlights?.[0]?.flightNumber)).toEqual(['1', 'new', undefined])

  const payload = { legs }
  const asked = [1, 2, 3].filter(number => requestOfLeg({ nextFlight: number, payload }, number))
  expect(asked).toEqual([3])
})

test.each([
  [clockText('14:05:00'), '02:05 PM'],
  [clockText('00:30'), '12:30 AM'],
  [clockText(undefined), ''],
  [dayOffsetText(1), '+1'],
  [dayOffsetText(-1), '-1'],
  [dayOffsetText(0), ''],
])('%s', (text, expected) => expect(text).toBe(expected))
