import type { CarSearchRequest } from '@/services/records/cars'
import { formatCalendarDate } from '@/services/utils/dates'

const TIME = /^(0?[1-9]|1[0-2]):[0-5]\d [AP]M$/i

/**
 * Formats "2027-05-07 10:30 AM". The time is copied, not parsed: it is local to the branch, and parsing could hit a
 * daylight-saving gap of the device.
 */
export const rentalTime = (text: string | undefined, dayPattern: string, between: string) => {
  const [day = '', ...rest] = (text ?? '').split(' ')
  const time = rest.join(' ')
  const date = formatCalendarDate(day, dayPattern)
  return date && TIME.test(time) ? `${date}${between}${time}` : ''
}

export const rentalSpan = ({ searchCar }: CarSearchRequest, dayPattern: string, between: string) => ({
  pickUp: rentalTime(searchCar.PickupDateTime, dayPattern, between),
  dropOff: rentalTime(searchCar.DropoffDateTime, dayPattern, between),
})
