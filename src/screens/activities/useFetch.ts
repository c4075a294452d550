import { useEffect, useEffectEvent, useState } from 'react'

type Answer<Data> = { data?: Data; error?: unknown }

/** Asks a service anew whenever the question is another one. What answers an earlier question is dropped. */
export const useFetch = <Data>(
  question: string,
  ask: () => PromiseLike<Answer<Data>>,
  onData?: (data: Data) => void,
) => {
  const [attempt, setAttempt] = useState(1)
  const key = `${question} ${attempt}`
  const [answer, setAnswer] = useState<Answer<Data> & { key: string }>()

  const load = useEffectEvent(async (isWanted: () => boolean) => {
    const { data, error } = await ask()
    if (!isWanted()) return
    if (data) onData?.(data)
    setAnswer({ key, data, error })
  })
  useEffect(() => {
    let isWanted = true
    void load(() => isWanted)
    return () => {
      isWanted = false
    }
  }, [key])

  const { data, error } = answer?.key === key ? answer : {}
  return { data, error, isLoading: answer?.key !== key, retry: () => setAttempt(attempt + 1) }
}
