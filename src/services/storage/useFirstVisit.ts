import { useEffect, useState } from 'react'

import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import { wait } from '@/platform/wait'

import { AsyncStorageUtils } from './AsyncStorageUtils'

type Options = {
  /** How long people see the page before something lies over it. */
  delay?: number
  /** What is stored under the key. */
  mark?: string
  /** What the log says before a failure of the storage. */
  failure?: string
}

/**
 * Calls back once on each device, to explain what is new to people, as soon as they have the screen before them and
 * nothing else lies over it. Without a key it waits.
 */
export const useFirstVisit = (
  key: string | undefined,
  onVisit: () => void,
  { delay = 0, mark = 'true', failure = 'Error checking first time visit:' }: Options = {},
) => {
  const [newKey, setNewKey] = useState<string>()
  useEffect(() => {
    if (!key) return
    let isHere = true
    const checkFirstVisit = async () => {
      if (await AsyncStorageUtils.getStringValue(key)) return
      if (delay) await wait(delay)
      if (isHere) setNewKey(key)
    }
    checkFirstVisit().catch(error => console.warn(failure, error))
    return () => {
      isHere = false
    }
  }, [delay, failure, key])

  useOpenWhenIdle(newKey !== undefined && newKey === key, () => {
    setNewKey(undefined)
    onVisit()
    if (newKey) void AsyncStorageUtils.setStringValue(newKey, mark).catch(error => console.warn(failure, error))
  })
}
