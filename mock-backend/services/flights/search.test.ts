/*
 * Calls searchFlights directly and checks its options where time zones and location codes are easy
 * to get wrong. Small helpers build legs and return only the flight options, so each test states
 * just its route and day. The last test feeds a chosen option back into a second search, as a
 * traveller does when choosing leg by leg.
 */
import { selectedFlightsOf } from '@/services/utils/selectedFlightsOf'

import type { Leg } from './requests'
import { searchFlights } from './search'

/**
 * Searches refuse past days, so all trips take place next year.
 */
const year = new Date().getUTCFullYear() + 1

const leg = (from: string, to: string, day: string, departureLocationType?: 'C' | 'A'): Leg => ({
  departureLocation: from,
  departureLocationType,
  arrivalLocation: to,
  departureDatetime: `${year}-${day}T00:00:00`,
})

const search = (legs: Leg[], itineraryId?: string) =>
  searchFlights(
    {
      tripType: 'MultiCity',
      onlyDirectFlight: false,
      cabinType: 'Economy',
      passengersInfo: { adults: 1, children: [], infantSeatsRequired: false },
      legs,
      itineraryId,
    },
    new Date(),
  ).flightOptions

const found = (...route: Parameters<typeof leg>) => search([leg(...route)])

/**
 * The second Sunday in March, when clocks change in the United States. If March 7 is a Sunday (0),
 * this gives 14; if it is a Saturday (6), it gives 08.
 */
const secondSunday = `03-${String(14 - new Date(Date.UTC(year, 2, 7)).getUTCDay()).padStart(2, '0')}`

test('local times are right on the day of a clock change', () => {
  const timesOn = (day: string) =>
    new Map(
      found('JFK', 'LAX', day).map(({ legs: [first] }) => [
        first!.originDetails.flightNumber,
        first!.originDetails.time,
      ]),
    )
  const usual = timesOn('02-10')
  // Not every flight need run on both days, so only shared ones are compared. The count below
  // keeps the loop from passing with nothing to compare.
  const shared = [...timesOn(secondSunday)].filter(([flight]) => usual.has(flight))
  expect(shared.length).toBeGreaterThan(5)
  for (const [flight, time] of shared) expect(time).toBe(usual.get(flight))
})

test.each([
  ['over an ocean by night', 'JFK', 'LHR', 1],
  ['over the date line to the west', 'LAX', 'SYD', 2],
  ['over the date line to the east', 'AKL', 'RAR', -1],
])('a flight %s arrives on the local date of its destination', (_, from, to, days) => {
  const offsets = found(from, to, '06-10').map(({ legs, summary }) => {
    const [left, landed] = [legs[0]!.originDetails.date, legs.at(-1)!.destinationDetails.date]
    expect(summary.lastFlight.dateAdujstment).toBe((Date.parse(landed) - Date.parse(left)) / 86_400_000)
    return summary.lastFlight.dateAdujstment
  })
  // Connections may arrive on other days, so only one option has to show the expected shift.
  expect(offsets).toContain(days)
})

test.each([
  ['C', true],
  ['A', false],
] as const)('a code that a city shares with one of its airports means what was chosen (%s)', (type, isCity) => {
  const origins = new Set(
    found('LAX', 'JFK', '06-10', type).map(({ legs: [first] }) => first?.originDetails.airportCode),
  )
  // ONT belongs to the city LAX, so it may appear only when the city was chosen.
  expect([origins.has('LAX'), origins.has('ONT')]).toEqual([true, isCity])
})

test('every offered flight allows a return on the next day', () => {
  const [out, back] = [leg('LAX', 'SYD', '06-10'), leg('SYD', 'LAX', '06-11')]
  const options = search([out, back])
  // Some flights land too late for a return on June 11, so the two-leg search must offer fewer
  // than the single one.
  expect(options.length).toBeLessThan(found('LAX', 'SYD', '06-10').length)
  for (const { itineraryId, legs } of options) {
    const selectedFlights = selectedFlightsOf(legs, ({ segmentBookingCode }) => segmentBookingCode)
    // The id of the option moves the search on to the return leg, which must still have a flight.
    expect(search([{ ...out, selectedFlights }, back], itineraryId)).not.toHaveLength(0)
  }
})
