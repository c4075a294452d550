import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { onBackKey } from './onBackKey'

/** Overrides Android's back key while the screen is focused. Overlays close first. */
export const useBackKey = (onBack: () => void) => {
  const isFocused = useIsFocused()
  const leave = useEffectEvent(onBack)
  useEffect(() => {
    if (!isFocused) return
    return onBackKey(() => {
      leave()
      return true
    })
  }, [isFocused])
}
