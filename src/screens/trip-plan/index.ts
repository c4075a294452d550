export { AddToTripSheet } from './AddToTripSheet'
export { getEntityId } from './getEntityId'
export { endPlanCheckout, leaveBooking, loadPassengers, noteBookedLater, startPlanCheckout } from './planCheckout'
export { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'
