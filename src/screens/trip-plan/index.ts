export { AddToTripSheet } from './AddToTripSheet'
export { getEntityId } from './getEntityId'
export { endPlanCheckout, startPlanCheckout } from './planCheckout'
export { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'
