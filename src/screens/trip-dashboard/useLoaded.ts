import { useEffect, useEffectEvent, useState } from 'react'

/**
 * What a service says about one id; it is asked anew whenever `occasion` changes, and the last answer stands meanwhile.
 * An answer about another id counts as none, and a failure leaves what is known.
 */
export const useLoaded = <Value>(
  id: string | null | undefined,
  load: (id: string) => Promise<Value>,
  occasion?: unknown,
): Value | undefined => {
  const [loaded, setLoaded] = useState<{ id: string; value: Value }>()
  const ask = useEffectEvent(load)

  useEffect(() => {
    if (!id) return
    let isWanted = true
    ask(id).then(
      value => isWanted && setLoaded({ id, value }),
      (error: unknown) => console.warn('A detail of the trip could not be loaded:', error),
    )
    return () => {
      isWanted = false
    }
  }, [id, occasion])

  return loaded?.id === id ? loaded?.value : undefined
}
