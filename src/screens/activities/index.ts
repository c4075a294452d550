export { ActivityCard } from './search/ActivityCard'
