import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { isRecent } from './recent'

type Query = {
  refetch: () => unknown
  /** Without them it is asked every time. */
  fulfilledTimeStamp?: number
  isError?: boolean
}

/**
 * Asks a query again when its screen comes into view, unless its answer is recent. A skipped query can't be asked: then
 * `isOn` is false.
 */
export const useRefetchInView = ({ refetch, fulfilledTimeStamp, isError }: Query, isOn = true) => {
  const isWanted = useIsFocused() && isOn
  const comeIntoView = useEffectEvent(() => {
    if (isError || !isRecent(fulfilledTimeStamp)) refetch()
  })
  useEffect(() => {
    if (isWanted) comeIntoView()
  }, [isWanted, refetch])
}
