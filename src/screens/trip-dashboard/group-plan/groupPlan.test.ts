import { readPlanItem, readWish } from '@/services/records/trips'

import { cardDatesOf, rowTextsOf } from './planItemTexts'
import { estimatedTotal, inCheckoutOrder, listedFlights } from './planSelection'
import { byVote, topChoiceOf } from './wishlist'

let made = 0
const item = (EntityType: string, EntityInfo: object) => readPlanItem({ Id: String(++made), EntityType, EntityInfo })!

const activity = (fromPrice: number) => item('activity', { pricing: { summary: { fromPrice } } })
const car = (date: object | '') =>
  item('car', { Name: 'SUV', Rates: [{ Type: 'B', Price: 40.9, Total: 122.2 }], searchRequest: { date } })
const stay = (LowestPackagePrice: number | undefined, CheckOutDate: string) =>
  item('stays', { DisplayName: 'Casa', LowestPackagePrice, searchRequest: { CheckInDate: '2031-03-05', CheckOutDate } })

const leg = (from: string, to: string, date: string) => ({
  departureDatetime: `${date}T09:05:00`,
  selectedFlights: [
    {
      legs: [{ seatsAvailable: 4, originDetails: { date }, destinationDetails: { date } }],
      summary: {
        firstFlight: { flightCarrierName: '', flightCarrierCode: 'UA', originCityName: from },
        lastFlight: { destinationCityName: to },
      },
    },
  ],
})
const flight = (tripType: string, farePerPerson?: number) =>
  item('flight', {
    pricingInfo: { farePerPerson },
    flightsOptions: { legs: [leg('JFK', 'LAX', '2031-03-05'), leg('LAX', 'JFK', '2031-03-09')] },
    searchRequest: {
      tripType,
      legs: [
        { departureLocation: 'JFK', arrivalLocation: 'LAX' },
        { departureLocation: 'LAX', arrivalLocation: 'JFK' },
      ],
    },
  })

test.each([
  ['rounds at each item', [activity(10.4), activity(10.4)], 20],
  ['rounds halves up', [activity(0.5), activity(0.5)], 2],
  ["takes a car's whole rental", [car({ from: '2031-03-01T10:00', to: '2031-03-03T15:00' })], 122],
  ['takes one fare for a flight', [flight('OneWay', 250), flight('OneWay')], 250],
])('the total %s', (_, items, total) => expect(estimatedTotal(items)).toBe(total))

test('flights are walked first, also those that are not listed', () => {
  const [rental, hotel, priced, unpriced] = [car(''), stay(1, ''), flight('OneWay', 9), flight('OneWay')]
  const plan = [rental!, unpriced!, hotel!, priced!]
  expect(inCheckoutOrder(plan)).toEqual([unpriced, priced, hotel, rental])
  expect(listedFlights(plan)).toEqual([priced])
})

test.each([
  [
    stay(1001, '2031-03-09'),
    'Casa',
    '$251.00 Per Night • $1,001.00 for 4 nights',
    'Mar 05 - Mar 09',
    'Mar 5 - Mar 9, 2031',
  ],
  [stay(undefined, ''), 'Casa', '', 'Mar 05', 'Mar 5, 2031'],
  [car(''), 'SUV', '$40.00 - Total $123.00', '', ''],
  [
    flight('RoundTrip', 250),
    'JFK > LAX, LAX > JFK\nUA',
    '$250.00 • 4 seats left',
    'Mar 05 - Mar 09',
    'Mar 5 - Mar 9, 2031',
  ],
  [flight('OneWay', 250), 'JFK > LAX, LAX > JFK\nUA', '$250.00 • 4 seats left', 'Mar 05', 'Mar 5 - Mar 9, 2031'],
  [item('activity', { title: 'Kayak' }), 'Kayak', 'From $0.00PP', '', ''],
  [item('flight', {}), '', '$0.00 • 0 seats left', '', ''],
])('an item of the plan tells its price and days %#', (one, title, price, dates, cardDates) => {
  expect(rowTextsOf(one)).toMatchObject({ title, price, dates })
  expect(cardDatesOf(one)).toBe(cardDates)
})

test('the first stay with most likes leads, and what is still to vote on comes first', () => {
  const wish = (TripListId: string, totalLikes?: number) => readWish({ TripListId, VoteCounts: { totalLikes } })!
  const [a, b, c] = [wish('a'), wish('b', 5), wish('c', 5)]
  const vote = { tripListId: 'a', voteType: { voteType: 'LIKE' as const, reactions: [] }, userId: '' }
  expect(topChoiceOf([a!, b!, c!])).toBe(b)
  expect(topChoiceOf([a!])).toBe(a)
  expect(byVote([a!, b!, c!], [vote])).toEqual({ open: [b, c], done: [a] })
})
