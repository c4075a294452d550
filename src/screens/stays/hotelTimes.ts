import type { HotelFacility } from '@/services/records/hotels'

type Facilities = Partial<HotelFacility>[] | undefined

const lineBeginning = (facilities: Facilities, beginning: string) =>
  facilities?.find(({ name }) => name?.toLowerCase().startsWith(beginning))?.name

/** Check-in and check-out times, which the service lists among the facilities. */
export const hotelTimes = (facilities: Facilities) => ({
  checkIn: lineBeginning(facilities, 'check in') ?? 'Check-in: 03:00 PM',
  checkOut: lineBeginning(facilities, 'check out') ?? 'Check-out: 12:00 PM',
})
