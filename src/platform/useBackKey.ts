import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** Lets the back key of an Android phone do something else than go back while the screen is in view. Sheets close first. */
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
