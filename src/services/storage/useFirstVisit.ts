import { useEffect, useEffectEvent } from 'react'

import { AsyncStorageUtils } from './AsyncStorageUtils'

/** Calls back once on each device, to explain what is new to people. Without a key it waits. */
export const useFirstVisit = (key: string | undefined, onVisit: () => void) => {
  const greet = useEffectEvent(onVisit)
  useEffect(() => {
    if (!key) return
    let isHere = true
    const checkFirstVisit = async () => {
      if ((await AsyncStorageUtils.getStringValue(key)) || !isHere) return
      greet()
      await AsyncStorageUtils.setStringValue(key, 'true')
    }
    checkFirstVisit().catch(error => console.warn('A first visit could not be told from others:', error))
    return () => {
      isHere = false
    }
  }, [key])
}
