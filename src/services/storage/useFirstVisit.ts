import { useEffect, useState } from 'react'

import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import { wait } from '@/platform/wait'

import { AsyncStorageUtils } from './AsyncStorageUtils'

type Options = {
  /** Delay before an overlay covers the new page. */
  delay?: number
  /** Stored value. */
  mark?: string
  /** Log message of storage errors. */
  failure?: string
}

/** Calls back once per device, when the screen is visible and idle. Waits while the key is undefined. */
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
