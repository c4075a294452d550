export { CarItem } from './CarItem'
