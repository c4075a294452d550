import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'

/** Calls back when the screen loses focus, also to another one above it. */
export const useScreenBlur = (onLeave: () => void) => {
  const navigation = useContext(NavigationContext)
  const leave = useEffectEvent(onLeave)
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation])
}
