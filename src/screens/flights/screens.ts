export { ExploreFlights } from './ExploreFlights'
