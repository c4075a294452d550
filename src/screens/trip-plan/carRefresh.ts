import type { CarRefreshLocation, CarRefreshRequest, CarSearchForm, CarVehicle } from '@/services/records/cars'
import type { CarEntity } from '@/services/records/trips'
import { dayText } from '@/services/utils/dates'

/** Saved searches have the form of a search or of a price request. */
const savedSearch = ({ searchRequest: { searchCar } }: CarEntity) => {
  if ('PickupLocation' in searchCar) {
    const { PickupLocation, DropoffLocation, Age } = searchCar
    return {
      PickupLocationType: PickupLocation.Type,
      PickupDateTime: searchCar.PickupDateTime,
      DropoffLocationType: DropoffLocation.Type,
      DropoffDateTime: searchCar.DropoffDateTime,
      Age,
    }
  }
  return searchCar
}

const locationOf = (car: CarEntity, Id: string, Type = null as string | null, DateTime = ''): CarRefreshLocation => {
  const place = car.Locations.find(location => String(location.Id) === String(Id))
  if (!place) return { Id, Type, DateTime }
  const { Code, City, CountryCode, Ad1, Ad2, Lat, Long } = place
  return { Id, Type, DateTime, Code, City, Country: CountryCode, Ad1, Ad2, Lat, Long }
}

/** Requests a new quote for the same car. Only dates and times come from the form. */
export const carRefreshRequest = (car: CarEntity, { date, time }: CarSearchForm): CarRefreshRequest => {
  const { PickupLocationType, PickupDateTime, DropoffLocationType, DropoffDateTime, Age = 0 } = savedSearch(car)
  const days = date || { from: '', to: '' }
  return {
    PickupLocation: locationOf(car, car.PickupLocationId, PickupLocationType, PickupDateTime),
    DropoffLocation: locationOf(car, car.DropoffLocationId, DropoffLocationType, DropoffDateTime),
    SIPP: car.SIPP,
    ...(Age > 0 && { Age }),
    PickupDateTime: `${dayText(days.from)} ${time.startTime}`,
    DropoffDateTime: `${dayText(days.to)} ${time.endTime}`,
  }
}

/** The type is empty for branches that are no airports. */
export const canRefresh = (car: CarEntity) => {
  const { PickupDateTime, PickupLocationType } = savedSearch(car)
  return Boolean(PickupDateTime && car.PickupLocationId && PickupLocationType !== undefined && car.SIPP)
}

export const sameCar = (vehicles: CarVehicle[], { PickupLocationId, DropoffLocationId, SIPP }: CarEntity) =>
  vehicles.find(
    one =>
      one.PickupLocationId === PickupLocationId && one.DropoffLocationId === DropoffLocationId && one.SIPP === SIPP,
  )
