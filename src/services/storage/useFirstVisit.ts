import { useEffect, useEffectEvent } from 'react'

import { wait } from '@/platform/wait'

import { AsyncStorageUtils } from './AsyncStorageUtils'

type Options = {
  /** How long people see the page before something lies over it. */
  delay?: number
  /** What is stored under the key. */
  mark?: string
}

/** Calls back once on each device, to explain what is new to people. Without a key it waits. */
export const useFirstVisit = (
  key: string | undefined,
  onVisit: () => void,
  { delay = 0, mark = 'true' }: Options = {},
) => {
  const greet = useEffectEvent(onVisit)
  useEffect(() => {
    if (!key) return
    let isHere = true
    const checkFirstVisit = async () => {
      if (await AsyncStorageUtils.getStringValue(key)) return
      if (delay) await wait(delay)
      if (!isHere) return
      greet()
      await AsyncStorageUtils.setStringValue(key, mark)
    }
    checkFirstVisit().catch(error => console.warn('Error checking first time visit:', error))
    return () => {
      isHere = false
    }
  }, [delay, key, mark])
}
