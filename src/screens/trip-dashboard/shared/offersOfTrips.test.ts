import type { TripBooking } from '@/services/records/trips'

import { calculateImageDimensions, renderDate, renderLocation, renderTite } from './bookingTexts'
import { dateRangeText } from './dateRangeText'
import { stayAhead } from './stayAhead'

jest.useFakeTimers({ now: new Date(2031, 4, 10, 23, 30) })

const booking = (EntityType: string, Start: string, End?: string, EntityInfo: object = {}, Name = '') =>
  ({ EntityType, EntityInfo, BookingInfo: { Name, Start, End } }) as TripBooking

const flight = (tripType: string, originCityName?: string) =>
  booking(
    'flight',
    '2026-01-05T00:00:00Z',
    '2026-01-09T00:00:00Z',
    {
      flightsOptions: {
        tripType,
        legs: [
          {
            selectedFlights: [
              {
                summary: {
                  firstFlight: { originCityName, airport: 'SFO' },
                  lastFlight: { destinationCityName: 'Cancun', airport: 'CUN' },
                },
              },
            ],
          },
        ],
      },
    },
    'Flight',
  )

const activity = (info: object) => booking('activity', '2026-03-14T09:00:00Z', undefined, info)
const start = { start: [{ location: { address: [{ long_name: 'Via A' }, { long_name: 'Italy' }] } }] }
const inRome = { destinations: [{ destinationName: 'Rome' }, { destinationName: 'Vatican City' }] }
const visited = (address: unknown) => ({
  itinerary: { itineraryItems: [{ pointOfInterestLocation: { location: { address } } }] },
})

test.each([
  [renderDate(booking('stays', '2026-01-05T00:00:00Z', '2026-01-09')), 'Mon Jan 05, 2026 - Fri Jan 09, 2026'],
  [renderDate(booking('stays', '2026-01-05')), 'Mon Jan 05, 2026'],
  [renderDate(flight('RoundTrip')), '01/05/26 - 01/09/26 • Round Trip'],
  [renderDate(booking('car', '2026-03-14T23:30:00Z')), 'Sat Mar 14, 2026 - 11:30 PM'],
  [
    renderDate(booking('activity', '2026-03-14T09:00:00Z', '2026-03-14T17:30:00+09')),
    'Sat Mar 14, 2026 - 9:00 AM - 5:30 PM',
  ],
  [renderDate(booking('activity', '2026-03-14T09:00:00Z', '2026-03-15T00:00:00Z')), 'Sat Mar 14, 2026 - 9:00 AM'],
  [renderDate(booking('activity', '2026-03-14T00:00:00Z', '2026-03-14T17:30:00Z')), 'Sat Mar 14, 2026 - 5:30 PM'],
  [renderTite(flight('OneWay', 'San Francisco')), 'San Francisco (SFO) > Cancun (CUN) '],
  [renderTite(flight('OneWay')), 'Flight'],
  [renderTite(booking('car', '', '', {}, 'Midsize SUV - Toyota or similar')), 'Midsize SUV '],
  [renderLocation(activity({ ...inRome, ...visited({ country: 'Italy' }) })), 'Rome,Vatican City, Italy'],
  [
    renderLocation(activity({ ...inRome, ...visited([{ long_name: 'Italy' }, { long_name: '00120' }]) })),
    'Rome,Vatican City, Italy',
  ],
  [renderLocation(activity({ ...inRome, logistics: start })), 'Rome,Vatican City, Italy'],
  [dateRangeText('2031-03-05', '2031-03-09 00:00:00'), 'Mar 5 - Mar 9, 2031'],
  [dateRangeText('2031-03-05', null), 'Mar 5, 2031'],
  [dateRangeText(undefined, '2031-03-09'), ''],
])('%s', (shown, expected) => expect(shown).toBe(expected))

test.each([
  [300, 100, 150, 50],
  [200, 100, 120, 60],
  [100, 200, 25, 50],
  [0, 0, 120, 50],
])('a logo of %i × %i has a box of %i × %i', (width, height, boxWidth, boxHeight) =>
  expect(calculateImageDimensions(width, height)).toEqual({ width: boxWidth, height: boxHeight }),
)

test.each([
  ['days ahead stay', '2031-06-01', '2031-06-04', '2031-06-01', '2031-06-04'],
  ['today stays', '2031-05-10', '2031-05-12 00:00:00', '2031-05-10', '2031-05-12'],
  ['a stay that has begun starts tomorrow', '2031-05-09T12:00:00', '2031-05-13', '2031-05-11', '2031-05-13'],
  ['a past stay has one night from tomorrow', '2030-05-09', '2030-05-13', '2031-05-11', '2031-05-12'],
  ['tomorrow is too early to leave', '2031-05-01', '2031-05-11', '2031-05-11', '2031-05-12'],
  ['a stay without days gets some', undefined, 'soon', '2031-05-12', '2031-05-13'],
])('%s', (_, from, to, CheckInDate, CheckOutDate) =>
  expect(stayAhead({ CheckInDate: from, CheckOutDate: to, page: 1 })).toEqual({ CheckInDate, CheckOutDate, page: 1 }),
)
