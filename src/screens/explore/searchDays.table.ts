import type { CarSearchForm } from '@/services/records/cars'
import type { AirportOption } from '@/services/records/flights'
import type { RootState } from '@/services/store/store'
import { dayText, formatSearchDates } from '@/services/utils/dates'
import { startingRange } from '@/ui/calendar/dayRange'

import { carQuoteSearch } from './carForm'
import { generateLegs } from './flightRequest'
import { openedStayRequest } from './stayRequest'

// Days around the clock changes of both hemispheres, in the morning and in the evening.
const days = ['2027-01-05', '2027-03-12', '2027-04-02', '2027-09-24', '2027-11-05', '2027-12-30']
const moments = days.flatMap(day => [new Date(`${day}T09:00:00`), new Date(`${day}T21:00:00`)])

const airport = { code: 'LAX' } as AirportOption
const proposed = (now: Date) => {
  const { request } = openedStayRequest({}, { now })
  return { from: request.CheckInDate ?? '', to: request.CheckOutDate ?? '' }
}
/** The calendar's result when its preset range is confirmed. */
const picked = (now: Date) => {
  const { start, end } = startingRange({ startDate: dayText(now), endDate: '2028-01-05' }, dayText(now), false)
  return { from: `${start} 00:00:00`, to: `${end} 00:00:00` }
}

/** The dates that each search sends. */
const sent = (date: { from: string; to: string }) => {
  const flights = { tripType: 'RoundTrip', roundTrip: { from: airport, to: airport, date } } as RootState['flights']
  const time = { startTime: '10:00 AM', endTime: '10:00 AM' }
  const car: CarSearchForm = { pickUp: 'LAX', PickupLocationIds: ['1'], PickupLocationType: 'A', date, time, age: 0 }
  const { PickupDateTime, DropoffDateTime } = carQuoteSearch(car, 'SameDropOff', { searchCar: {} }, true)
  return [
    [date.from, date.to],
    generateLegs(flights).map(({ departureDatetime }) => departureDatetime),
    [PickupDateTime, DropoffDateTime],
  ].map(([from = '', to = '']) => formatSearchDates(from.slice(0, 10), to.slice(0, 10)))
}

const rows = moments.flatMap(now =>
  [proposed(now), picked(now)].map(date => ({ shown: formatSearchDates(date.from, date.to), sent: sent(date) })),
)
const today = new Date(2027, 0, 5, 9)
const tonight = new Date(2027, 0, 5, 21)
const tomorrow = { CheckInDate: '2027-01-06', CheckOutDate: '2027-01-10' }
const eve = openedStayRequest({ searchRequest: tomorrow }, { now: tonight }).request.CheckInDate

console.log(JSON.stringify({ rows, morning: proposed(today).from, evening: proposed(tonight).from, eve }))
