/** What people read when nobody has said why. */
export const SOMETHING_WENT_WRONG = 'Something went wrong, please try again.'

type Failure = {
  name?: unknown
  message?: unknown
  error?: unknown
  data?: { message?: unknown }
}

const text = (value: unknown) => (typeof value === 'string' && value.trim() !== '' ? value : undefined)

/** Engines and the cloud client have words of their own for lost connections and unreadable answers. */
const isTechnical = ({ name, message }: Failure) =>
  name === 'TypeError' || name === 'SyntaxError' || message === 'Unknown error'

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
