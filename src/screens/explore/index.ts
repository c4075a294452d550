export { CarsTab } from './CarsTab'
export { RoundedImageIconCard } from './RoundedImageIconCard'
export { ThemeMark } from './ThemeMark'
export { TripNameInput, tripNameError, tripNameMistake } from './TripNameInput'
