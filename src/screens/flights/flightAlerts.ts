import { showAlert } from '@/platform/alert'
import { isOutcomeUnknown, showFailure, statusOf } from '@/services/utils/failure'
import { formatToDollar, roundToCents } from '@/services/utils/prices'

/** No response, a server error or a lost session: the flights may still be available, so the choice stays open. */
export const isAvailabilityUnknown = (error: unknown) => isOutcomeUnknown(error) || statusOf(error) === 401

export const showUnavailable = () =>
  showAlert('Not Available', 'This selection is no longer available. Please start again.')

/** "Not Available" only for a refusal by the service. */
export const showFlightFailure = (error: unknown) =>
  isAvailabilityUnknown(error) ? showFailure(error) : showUnavailable()

/** Shows an alert if the price differs from the one seen before. */
export const showPriceChange = (seen = 0, now = 0, unit = '') => {
  if (roundToCents(seen) === roundToCents(now)) return
  const [before, price] = [seen, now].map(amount => formatToDollar(amount, true))
  showAlert('Price changed', `This selection now costs ${price}${unit}.${seen ? ` It was ${before}.` : ''}`)
}
