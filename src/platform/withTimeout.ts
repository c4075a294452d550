/** After this time nobody waits any more; the call fails and can be repeated. Slow networks take half a minute. */
export const REQUEST_TIMEOUT_MS = 45_000

/** A call that is under way. */
export type Call<Reply> = { response: Promise<Reply>; cancel?: () => void }

class LateReply extends Error {
  name = 'CanceledError'
  message = 'The service takes too long to answer.'
}

/** The reply to a call, or its failure once nobody waits any more. */
export const withTimeout = async <Reply>({ response, cancel }: Call<Reply>, timeoutMs = REQUEST_TIMEOUT_MS) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<never>((_, refuse) => {
    timer = setTimeout(() => {
      refuse(new LateReply())
      cancel?.()
    }, timeoutMs)
  })
  try {
    return await Promise.race([response, late])
  } finally {
    clearTimeout(timer)
  }
}
