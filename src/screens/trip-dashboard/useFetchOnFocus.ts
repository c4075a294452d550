import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

/**
 * What a service says about one id. It is asked anew whenever people come back or `occasion` changes, and the last
 * answer stands meanwhile. An answer about another id counts as none, and a failure leaves what is known.
 */
export const useFetchOnFocus = <Value>(
  id: string | null | undefined,
  load: (id: string) => Promise<Value>,
  occasion?: unknown,
): Value | undefined => {
  const [loaded, setLoaded] = useState<{ id: string; value: Value }>()
  const ask = useEffectEvent(load)
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!id || !isFocused) return
    let isWanted = true
    ask(id).then(
      value => isWanted && setLoaded({ id, value }),
      (error: unknown) => console.warn('A detail of the trip could not be loaded:', error),
    )
    return () => {
      isWanted = false
    }
  }, [id, isFocused, occasion])

  return loaded?.id === id ? loaded?.value : undefined
}
