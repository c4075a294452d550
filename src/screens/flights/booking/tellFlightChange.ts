import { showAlert } from '@/platform/alert'
import { showFailure } from '@/services/utils/failure'
import { formatToDollar, roundToCents } from '@/services/utils/prices'

import { isUnheard } from '../useNextLeg'

export const tellFlightFailure = (error: unknown) => {
  if (isUnheard(error)) showFailure(error)
  else showAlert('Not Available', 'This selection is no longer available. Please start again.')
}

/** Says so when flights cost something else than people have seen. Answers whether they do. */
export const tellNewPrice = (seen = 0, now = 0) => {
  const isNew = roundToCents(seen) !== roundToCents(now)
  if (isNew) {
    showAlert('Price changed', `This selection now costs ${formatToDollar(now, true)}. It was ${formatToDollar(seen, true)}.`)
  }
  return isNew
}
