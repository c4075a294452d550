export { ExploreFlights } from './ExploreFlights'
export { FlightDetails } from './FlightDetails'
