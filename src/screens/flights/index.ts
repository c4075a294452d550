export { FilterButtons } from './FilterButtons'
export { FlightCard } from './FlightCard'
