import { showAlert } from '@/platform/alert'

/** What people read when nobody has said why. */
export const SOMETHING_WENT_WRONG = 'Something went wrong, please try again.'

type Failure = {
  name?: unknown
  message?: unknown
  error?: unknown
  /** What a query's service answered. */
  data?: unknown
  status?: unknown
  /** The same from the REST client, its body as text. */
  response?: { statusCode?: number; body?: string }
}

export const nameOf = (error: unknown) => (error as { name?: string } | undefined)?.name ?? ''

// The identity client's names for no connection, an answer without a reason, and one that isn't the service's own.
const unansweredNames = [
  'NetworkError',
  'UnknownError',
  'Unknown',
  'SyntaxError',
  'InternalErrorException',
  // Nobody waited any longer.
  'CanceledError',
  'AbortError',
]

/** What a service has answered; for a query, a text tells that none did. */
export const statusOf = (error: unknown) => {
  const { response, status = response?.statusCode } = (error ?? {}) as Failure
  return status
}

/**
 * Nobody has answered, or the service is out of order: what was asked for may have happened all the same, and nothing
 * that was typed is known to be wrong. Ask what is true before you tell people that it failed.
 */
export const isOutcomeUnknown = (error: unknown) => {
  const status = statusOf(error)
  if (typeof status === 'number') return status >= 500
  return typeof status === 'string' ? status !== 'CUSTOM_ERROR' : unansweredNames.includes(nameOf(error))
}

/** The service has answered that there is no such thing. */
export const isNotFound = (error: unknown) => statusOf(error) === 404

const text = (value: unknown) => (typeof value === 'string' && value.trim() !== '' ? value : undefined)

/**
 * A service's own words in its answer. They stand under `message`, at the top or within `error`; of a list, the first
 * one counts.
 */
export const serviceWords = (answer: unknown): string | undefined => {
  if (!answer || typeof answer !== 'object') return undefined
  const { message, error } = answer as Failure
  return text(Array.isArray(message) ? message[0] : message) ?? serviceWords(error)
}

/** The words in the body of an answer that the REST client took for a failure. */
const restWords = ({ response }: Failure) => {
  try {
    return serviceWords(JSON.parse(response?.body ?? ''))
  } catch {
    return undefined
  }
}

/** Engines and the cloud client have words of their own for lost connections and unreadable answers. */
const isTechnical = ({ name, message }: Failure) =>
  name === 'TypeError' ||
  unansweredNames.includes(String(name)) ||
  ['Unknown error', 'uriToBlob failed'].includes(String(message))

/**
 * The words that people see for a failure: the service's own message where there is one, else `fallback`.
 * Understands thrown errors, the identity client's errors and the error results of queries.
 */
export const failureText = (failure: unknown, fallback = SOMETHING_WENT_WRONG): string => {
  if (!failure || typeof failure !== 'object') return text(failure) ?? fallback
  const words = serviceWords((failure as Failure).data) ?? restWords(failure)
  if (words) return words
  if (isTechnical(failure)) return fallback
  const { message, error } = failure as Failure
  return text(message) ?? (error && typeof error === 'object' ? failureText(error, fallback) : fallback)
}

/** Tells people why something didn't work. */
export const showFailure = (error: unknown, fallback?: string) => showAlert('Error', failureText(error, fallback))

/** What a service answers once somebody else has removed the thing, or taken the person out of it. */
export const isGoneFor = (error: unknown) => isNotFound(error) || statusOf(error) === 403

/** Tells that a change of a trip wasn't saved. Only what others have done needs words: trying again won't help. */
export const showNotSaved = (error: unknown) => showAlert('Error.', isGoneFor(error) ? failureText(error) : undefined)
