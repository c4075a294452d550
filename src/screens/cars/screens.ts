export { CarsCompare } from './results/CarsCompare'
export { CarsFilter } from './results/CarsFilter'
export { ExploreCars } from './results/ExploreCars'
