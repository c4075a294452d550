import type { FlightPassengerInfo } from '@/services/store/flightsSlice'

const OLD_ENOUGH = 12

/** Each infant without a seat sits on the lap of somebody who is at least 12. */
export const hasEnoughTravelerPerInfant = ({ adults = 0, children, infants, isInSeat }: FlightPassengerInfo) =>
  isInSeat || adults + children.filter(({ age }) => (age ?? 0) >= OLD_ENOUGH).length >= infants.length

/** Every age is chosen, and every infant has a place. */
export const isPassengerInfoComplete = (info: FlightPassengerInfo) =>
  [...info.children, ...info.infants].every(({ age }) => age !== null) && hasEnoughTravelerPerInfant(info)
