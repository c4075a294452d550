export { GoingChoice, GoingOption } from './edit/GoingOption'
export { TripsCard } from './TripsCard'
export { TripsStatusCard } from './TripsStatusCard'
