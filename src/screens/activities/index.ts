export { ActivityCard } from './ActivityCard'
