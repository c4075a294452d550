import type { FlightOption, FlightSearchResult } from '@/services/records/flights'
import type { RootState } from '@/services/store/store'
import { formatCalendarDate, isEarlierOrSame } from '@/services/utils/dates'
import { cabinClasses, ECONOMY, FilterOptions } from '@/services/utils/options'
import { counted } from '@/services/utils/texts'

type Filter = RootState['flightFilter']
type Search = RootState['flights']

const CHEAPEST = 2
const FASTEST = 3

const isWithin = (time: string, { start, end }: Filter['flightTimes']['departTime']) =>
  !start || (isEarlierOrSame(start, time) && isEarlierOrSame(time, end))

const orderOf = ({ activeFilters, sortBy }: Filter) => {
  const numberOf = {
    [CHEAPEST]: ({ summary }: FlightOption) => summary.pricingInfo.farePerPerson || Infinity,
    [FASTEST]: ({ summary }: FlightOption) => summary.elapsedTimeInMinutes,
  }[sortBy]
  return activeFilters[FilterOptions.SORT_BY] ? numberOf : undefined
}

/** Filters and sorts the options; `longest` is in hours. */
export const visibleFlights = (options: FlightOption[], filter: Filter, longest: number) => {
  const { activeFilters: isOn, stops, airlines, flightTimes } = filter
  // The ticks are those of one leg: flights of another may have more stops.
  const isAnyStops = !isOn[FilterOptions.STOPS] || !Object.values(stops).includes(false)
  const matching = options.filter(
    ({ summary: { numberofStops, elapsedTimeInMinutes, firstFlight, lastFlight } }) =>
      (isAnyStops || stops[String(numberofStops)]) &&
      (!isOn[FilterOptions.DURATION] || elapsedTimeInMinutes / 60 <= longest) &&
      (!isOn[FilterOptions.AIRLINES] || airlines[firstFlight.flightCarrierCode]) &&
      (!isOn[FilterOptions.FLIGHT_TIME] ||
        (isWithin(firstFlight.departureTime, flightTimes.departTime) &&
          isWithin(lastFlight.arrivalTime, flightTimes.arrivalTime))),
  )
  const order = orderOf(filter)
  return order ? matching.sort((a, b) => order(a) - order(b)) : matching
}

export type FlightTag = 'CHEAPEST' | 'FASTEST' | 'NONSTOP' | ''

/** Compares with the figures of the whole response, filtered options included. */
export const getTag = (
  { pricingInfo, elapsedTimeInMinutes, numberofStops }: FlightOption['summary'],
  { pricesRange, flightDurations }: FlightSearchResult['filters'],
): FlightTag => {
  if (pricingInfo.farePerPerson && pricingInfo.farePerPerson === pricesRange.lowest) return 'CHEAPEST'
  if (elapsedTimeInMinutes === flightDurations.lowest) return 'FASTEST'
  return numberofStops === 0 ? 'NONSTOP' : ''
}

const routesOf = ({ tripType, oneWay, roundTrip, multiCity }: Search) =>
  ({ OneWay: [oneWay], RoundTrip: [roundTrip], MultiCity: multiCity })[tripType]

/** "JFK - LHR", for several cities "JFK - LHR, LHR - FCO". */
export const searchedRoute = (search: Search) =>
  routesOf(search)
    .map(({ from, to }) => `${from?.code ?? ''} - ${to?.code ?? ''}`)
    .join(', ')

const daysOf = ({ tripType, oneWay, roundTrip, multiCity }: Search) =>
  ({
    OneWay: [oneWay.date?.from],
    RoundTrip: [roundTrip.date?.from, roundTrip.date?.to],
    MultiCity: [multiCity[0]?.date?.from, multiCity.at(-1)?.date?.from],
  })[tripType]

/** "Mar 05 - Mar 12 • 2 travelers • Economy" */
export const searchedDetails = (search: Search, travelers: number) => {
  // Absent once the passengers of a group plan were loaded.
  const { cabinClass = ECONOMY } = search.passengerInfo
  return [
    daysOf(search)
      .map(day => formatCalendarDate(day, 'MMM dd'))
      .join(' - '),
    counted(travelers, 'traveler'),
    cabinClasses.find(({ id }) => id === cabinClass)?.value,
  ].join(' • ')
}
