import type { CarSearchRequest } from '@/services/records/cars'
import { formatCalendarDate } from '@/services/utils/dates'

const TIME = /^(0?[1-9]|1[0-2]):[0-5]\d [AP]M$/i

/**
 * Writes when a car is picked up or given back, of the form "2027-05-07 10:30 AM". The time stays as it is: it is the
 * clock's at the place, and this device's own clock may skip it.
 */
export const rentalTime = (text: string | undefined, dayPattern: string, between: string) => {
  const [day = '', ...rest] = (text ?? '').split(' ')
  const time = rest.join(' ')
  const date = formatCalendarDate(day, dayPattern)
  return date && TIME.test(time) ? `${date}${between}${time}` : ''
}

/** When the car of a search is needed. */
export const rentalSpan = ({ searchCar }: CarSearchRequest, dayPattern: string, between: string) => ({
  pickUp: rentalTime(searchCar.PickupDateTime, dayPattern, between),
  dropOff: rentalTime(searchCar.DropoffDateTime, dayPattern, between),
})
