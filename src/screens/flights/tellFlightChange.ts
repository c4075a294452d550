import { showAlert } from '@/platform/alert'
import { isOutcomeUnknown, showFailure, statusOf } from '@/services/utils/failure'
import { formatToDollar, roundToCents } from '@/services/utils/prices'

/**
 * The service wasn't heard, is out of order, or didn't know who asked: nobody knows whether there are flights, and the
 * choice stays open for another try.
 */
export const isUnheard = (error: unknown) => isOutcomeUnknown(error) || statusOf(error) === 401

export const tellUnavailable = () =>
  showAlert('Not Available', 'This selection is no longer available. Please start again.')

/** Flights count as gone only once the service has said so. */
export const tellFlightFailure = (error: unknown) => (isUnheard(error) ? showFailure(error) : tellUnavailable())

/** Says so when flights cost something else than people have seen, and answers whether they do. */
export const tellNewPrice = (seen = 0, now = 0, unit = '') => {
  if (roundToCents(seen) === roundToCents(now)) return false
  const [before, price] = [seen, now].map(amount => formatToDollar(amount, true))
  showAlert('Price changed', `This selection now costs ${price}${unit}.${seen ? ` It was ${before}.` : ''}`)
  return true
}
