import type { AirportOption, FlightLegRequest, FlightSearchRequest } from '@/services/records/flights'
import type { RootState } from '@/services/store/store'
import { formatFlightDate } from '@/services/utils/dates'
import { cabinClasses, ECONOMY } from '@/services/utils/options'

import { haveAges, passengersOf } from './flightTravelers'

type FlightsForm = RootState['flights']

type Leg = { from?: AirportOption; to?: AirportOption; day?: string }

const legsOf = ({ tripType, roundTrip, oneWay, multiCity }: FlightsForm): Leg[] => {
  if (tripType === 'RoundTrip') {
    const { from, to, date } = roundTrip
    return [
      { from, to, day: date?.from },
      { from: to, to: from, day: date?.to },
    ]
  }
  const routes = tripType === 'OneWay' ? [oneWay] : multiCity
  return routes.map(({ from, to, date }) => ({ from, to, day: date?.from }))
}

const isPlace = (option: AirportOption | undefined) => Boolean(option?.code || option?.city_code)

export const isFlightFormComplete = (form: FlightsForm) =>
  legsOf(form).every(({ from, to, day }) => isPlace(from) && isPlace(to) && day) && haveAges(form.passengerInfo)

export const generateLegs = (form: FlightsForm): FlightLegRequest[] =>
  legsOf(form).map(({ from, to, day }) => ({
    departureLocation: from?.code || from?.city_code || '',
    departureLocationType: from?.location_type,
    arrivalLocation: to?.code || to?.city_code || '',
    arrivalLocationType: to?.location_type,
    departureDatetime: formatFlightDate(day),
  }))

export const flightSearchRequest = (form: FlightsForm): FlightSearchRequest => {
  const { tripType, preferLevel, onlyDirectFlight, passengerInfo } = form
  const { cabinClass = ECONOMY } = passengerInfo
  return {
    tripType,
    preferLevel,
    onlyDirectFlight,
    cabinType: cabinClasses.find(({ id }) => id === cabinClass)?.value,
    legs: generateLegs(form),
    passengersInfo: passengersOf(passengerInfo),
  }
}
