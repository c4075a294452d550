export { CreateTrip } from './CreateTrip'
export { ThemesPage } from './ThemesPage'
export { TripName } from './TripName'
