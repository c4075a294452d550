export { AddToTripSheet } from './AddToTripSheet'
export { getEntityId } from './getEntityId'
export { bindLateConfirmation, endPlanCheckout, leaveBooking, loadPassengers, startPlanCheckout } from './planCheckout'
export { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'
