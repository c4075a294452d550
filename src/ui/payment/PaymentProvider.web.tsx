/** Lets everything below it take payments. The provider's SDK knows phones only, so here they are played. */
export { PlayedPayments as PaymentProvider } from './PlayedPayments'
