export { BookingDetails } from './stay/BookingDetails'
export { CheckoutStack } from './stay/CheckoutStack'
