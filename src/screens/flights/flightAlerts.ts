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

/** Shows an alert if the price has changed. */
export const showPriceChange = (previous = 0, current = 0, unit = '') => {
  if (roundToCents(previous) === roundToCents(current)) return
  const [before, price] = [previous, current].map(amount => formatToDollar(amount, true))
  showAlert('Price changed', `This selection now costs ${price}${unit}.${previous ? ` It was ${before}.` : ''}`)
}
