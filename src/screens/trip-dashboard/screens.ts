export { TripsDetails } from './TripsDetails'
