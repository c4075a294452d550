import { showAlert } from '@/platform/alert'

/** Message of errors without a reason. */
export const SOMETHING_WENT_WRONG = 'Something went wrong, please try again.'

type Failure = {
  name?: unknown
  message?: unknown
  error?: unknown
  /** Response body of a query. */
  data?: unknown
  status?: unknown
}

export const nameOf = (error: unknown) => (error as { name?: string } | undefined)?.name ?? ''

// Errors of the identity client for a lost connection or an unreadable response.
const unansweredNames = [
  'NetworkError',
  'UnknownError',
  'Unknown',
  'SyntaxError',
  'InternalErrorException',
  // Thrown after a timeout.
  'CanceledError',
  'AbortError',
]

/** HTTP status of an error. Queries without a response have a text instead. */
export const statusOf = (error: unknown) => ((error ?? {}) as Failure).status

/**
 * True without a response or with a server error: the request may have taken effect, so check the current state before
 * reporting a failure.
 */
export const isOutcomeUnknown = (error: unknown) => {
  const status = statusOf(error)
  if (typeof status === 'number') return status >= 500
  return typeof status === 'string' ? status !== 'CUSTOM_ERROR' : unansweredNames.includes(nameOf(error))
}

export const isNotFound = (error: unknown) => statusOf(error) === 404

const text = (value: unknown) => (typeof value === 'string' && value.trim() !== '' ? value : undefined)

/** The service's error message, from `message` at the top level or within `error`; the first entry of a list. */
export const serviceWords = (response: unknown): string | undefined => {
  if (!response || typeof response !== 'object') return undefined
  const { message, error } = response as Failure
  return text(Array.isArray(message) ? message[0] : message) ?? serviceWords(error)
}

/** Messages of engines and the cloud client for lost connections and unreadable responses. */
const isTechnical = ({ name, message }: Failure) =>
  name === 'TypeError' ||
  unansweredNames.includes(String(name)) ||
  ['Unknown error', 'uriToBlob failed'].includes(String(message))

/**
 * Text for an error: the service's message, else `fallback`. Accepts thrown errors, errors of the identity client and
 * error results of queries.
 */
export const failureText = (failure: unknown, fallback = SOMETHING_WENT_WRONG): string => {
  if (!failure || typeof failure !== 'object') return text(failure) ?? fallback
  const words = serviceWords((failure as Failure).data)
  if (words) return words
  if (isTechnical(failure)) return fallback
  const { message, error } = failure as Failure
  return text(message) ?? (error && typeof error === 'object' ? failureText(error, fallback) : fallback)
}

export const showFailure = (error: unknown, fallback?: string) => showAlert('Error', failureText(error, fallback))

/** Status of a record that another user has removed or revoked access to. */
export const isGoneFor = (error: unknown) => isNotFound(error) || statusOf(error) === 403

/** Reports an unsaved change of a trip, with the reason only if the record or the access to it is gone. */
export const showNotSaved = (error: unknown) => showAlert('Error.', isGoneFor(error) ? failureText(error) : undefined)
