import { showAlert } from '@/platform/alert'

/** What people read when nobody has said why. */
export const SOMETHING_WENT_WRONG = 'Something went wrong, please try again.'

type Failure = {
  name?: unknown
  message?: unknown
  error?: unknown
  data?: { message?: unknown }
  status?: unknown
}

export const nameOf = (error: unknown) => (error as { name?: string } | undefined)?.name ?? ''

// The identity client's names for no connection, an answer without a reason, and one that isn't the service's own.
const unansweredNames = ['NetworkError', 'UnknownError', 'Unknown', 'SyntaxError', 'InternalErrorException']

/**
 * Nobody has answered, or the service is out of order: what was asked for may have happened all the same, and nothing
 * that was typed is known to be wrong. Ask what is true before you tell people that it failed.
 */
export const isUnanswered = (error: unknown) => {
  const { status } = (error ?? {}) as Failure
  const isLostCall = typeof status === 'number' ? status >= 500 : typeof status === 'string' && status !== 'CUSTOM_ERROR'
  return isLostCall || unansweredNames.includes(nameOf(error))
}

const text = (value: unknown) => (typeof value === 'string' && value.trim() !== '' ? value : undefined)

/** Engines and the cloud client have words of their own for lost connections and unreadable answers. */
const isTechnical = ({ name, message }: Failure) =>
  name === 'TypeError' || unansweredNames.includes(String(name)) || message === 'Unknown error'

/**
 * The words that people see for a failure: the service's own message where there is one, else `fallback`.
 * Understands thrown errors, the identity client's errors and the error results of queries.
 */
export const failureText = (failure: unknown, fallback = SOMETHING_WENT_WRONG): string => {
  if (!failure || typeof failure !== 'object') return text(failure) ?? fallback
  if (isTechnical(failure)) return fallback
  const { message, data, error } = failure as Failure
  return text(data?.message) ?? text(message) ?? (error && typeof error === 'object' ? failureText(error, fallback) : fallback)
}

/** Tells people why something didn't work. */
export const showFailure = (error: unknown, fallback?: string) => showAlert('Error', failureText(error, fallback))
