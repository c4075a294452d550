export { AboutHotel } from './AboutHotel'
export { Amenities } from './Amenities'
export { HotelDealSearchParams } from './HotelDealSearchParams'
export { ThingsToDo } from './ThingsToDo'
