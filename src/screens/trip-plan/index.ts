export { AddToTripSheet } from './AddToTripSheet'
export { getEntityId } from './getEntityId'
export { bookedLaterNote, endPlanCheckout, leaveBooking, loadPassengers, startPlanCheckout } from './planCheckout'
export { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'
