import { showAlert } from '@/platform/alert'

import { failureText, SOMETHING_WENT_WRONG } from './failure'

export { SOMETHING_WENT_WRONG }

// The identity client's names for no connection, an answer without a reason, and one that isn't the service's own.
const unanswered = ['NetworkError', 'UnknownError', 'Unknown', 'SyntaxError', 'InternalErrorException']

export const nameOf = (error: unknown) => (error as { name?: string } | undefined)?.name ?? ''

/** The identity service couldn't be reached or is out of order, so nothing that was typed is known to be wrong. */
export const isUnanswered = (error: unknown) => unanswered.includes(nameOf(error))

/** Shows the identity service's own reason, or the app's words where there is none. */
export const showFailure = (error: unknown) =>
  showAlert('Error', isUnanswered(error) ? SOMETHING_WENT_WRONG : failureText(error))
