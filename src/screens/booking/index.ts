export { PaymentLogos } from './PaymentLogos'
export { type ScreenNavigation, useBooking } from './useBooking'
export { type BookingDetailsRecord, useBookingPoll } from './useBookingPoll'
