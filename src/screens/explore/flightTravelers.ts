import type { FlightPassengerInfo } from '@/services/store/flightsSlice'

export const MOST_TRAVELERS = 9

const OLD_ENOUGH = 12

export const countTravelers = ({ adults, children, infants }: FlightPassengerInfo) =>
  adults + children.length + infants.length

/** Each infant on a lap needs a traveller aged 12 or more. */
export const hasEnoughTravelerPerInfant = ({ adults, children, infants, isInSeat }: FlightPassengerInfo) =>
  isInSeat || adults + children.filter(({ age }) => Number(age) >= OLD_ENOUGH).length >= infants.length

/** The travellers in the form of the flight service, which is only called once every age is chosen. */
export const passengersOf = ({ adults, children, infants, isInSeat }: FlightPassengerInfo) => ({
  adults,
  children: [...infants, ...children].map(({ age }) => ({ age: age ?? 0 })),
  infantSeatsRequired: isInSeat,
})

export const haveAges = ({ children, infants }: FlightPassengerInfo) =>
  [...children, ...infants].every(({ age }) => age !== null)

export const areTravelersComplete = (info: FlightPassengerInfo) => haveAges(info) && hasEnoughTravelerPerInfant(info)
