import { useEffect, useEffectEvent, useState } from 'react'

type Response<Data> = { data?: Data; error?: unknown }

/** Repeats the request when `requestKey` changes and drops stale responses. */
export const useFetch = <Data>(
  requestKey: string,
  send: () => PromiseLike<Response<Data>>,
  onData?: (data: Data) => void,
) => {
  const [attempt, setAttempt] = useState(1)
  const key = `${requestKey} ${attempt}`
  const [response, setResponse] = useState<Response<Data> & { key: string }>()

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    const { data, error } = await send()
    if (!isCurrent()) return
    if (data) onData?.(data)
    setResponse({ key, data, error })
  })
  useEffect(() => {
    let isCurrent = true
    void load(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [key])

  const { data, error } = response?.key === key ? response : {}
  return { data, error, isLoading: response?.key !== key, retry: () => setAttempt(attempt + 1) }
}
