export { AddToTripSheet } from './AddToTripSheet'
export { getEntityId } from './getEntityId'
export {
  bindLateConfirmation,
  endPlanCheckout,
  leaveBooking,
  leaveForTrip,
  loadPassengers,
  startPlanCheckout,
} from './planCheckout'
export { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'
