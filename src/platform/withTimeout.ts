/** Slow mobile networks take up to half a minute. */
export const REQUEST_TIMEOUT_MS = 45_000

export type Call<Reply> = { response: Promise<Reply>; cancel?: () => void }

class RequestTimeout extends Error {
  name = 'CanceledError'
  message = 'The service takes too long to answer.'
}

/** Rejects and cancels the request after the timeout. */
export const withTimeout = async <Reply>({ response, cancel }: Call<Reply>, timeoutMs = REQUEST_TIMEOUT_MS) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<never>((_, refuse) => {
    timer = setTimeout(() => {
      refuse(new RequestTimeout())
      cancel?.()
    }, timeoutMs)
  })
  try {
    return await Promise.race([response, late])
  } finally {
    clearTimeout(timer)
  }
}
