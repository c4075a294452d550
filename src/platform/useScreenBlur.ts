import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'

/** Calls back when the screen loses focus: to another one above it, or because it is closed. */
export const useScreenBlur = (onLeave: () => void) => {
  const navigation = useContext(NavigationContext)
  const leave = useEffectEvent(onLeave)
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation])
  // A closed screen is unmounted before the navigator reports the blur.
  useEffect(() => () => leave(), [])
}
