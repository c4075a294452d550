export { AboutHotelList } from './AboutHotelList'
export { aboutHotelStyles, hotelInfoListStyles } from './aboutHotelStyles'
export { HotelCard } from './HotelCard'
export { HotelDeals } from './HotelDeals'
