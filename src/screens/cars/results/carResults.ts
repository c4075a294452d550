import type { CarVehicle } from '@/services/records/cars'
import type { RootState } from '@/services/store/store'

import { totalOf } from '../carRates'

type Tags = RootState['cars']['filter']

const NO_CARS: CarVehicle[] = []

const matches = (tags: string[], value: string | undefined) =>
  !tags.length || (value !== undefined && tags.includes(value))

/** Lists combine with "and", the values of one list with "or". */
const filteredCars = (cars: CarVehicle[] = NO_CARS, filter: Tags) =>
  cars.filter(
    ({ Class, Operator, Transmission, Fuel }) =>
      matches(filter.carClassTags, Class) &&
      matches(filter.carOperatorTags, (Operator as CarVehicle['Operator'] | undefined)?.Name) &&
      matches(filter.transmissionTags, Transmission) &&
      matches(filter.electricCarsTags, Fuel),
  )

export const getFilterCount = (cars: CarVehicle[] | undefined, tags: Tags) => filteredCars(cars, tags).length

/** Filtered cars, in the service's order unless sorted by price. */
export const visibleCars = (
  cars: CarVehicle[] | undefined,
  { filter, sort }: Pick<RootState['cars'], 'filter' | 'sort'>,
) => {
  const matching = filteredCars(cars, filter)
  return sort.by === 'PRICE' && sort.dir === 'ASC' ? matching.sort((a, b) => totalOf(a) - totalOf(b)) : matching
}
