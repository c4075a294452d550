import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** Overrides Android's back key while the screen is focused. Overlays close first. */
export const useBackKey = (onBack: () => void) => {
  const isFocused = useIsFocused()
  const leave = useEffectEvent(onBack)
  useEffect(() => {
    if (!isFocused) return
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      leave()
      return true
    })
    return () => key.remove()
  }, [isFocused])
}
