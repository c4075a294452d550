import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'

/**
 * Tells an answer that comes late whether the screen that asked is still the one that people see. A sheet on a phone
 * stands outside every screen; there it is enough that it hasn't gone.
 */
export const useScreenActiveCheck = () => {
  const navigation = useContext(NavigationContext)
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return () => isThere.current && (navigation?.isFocused() ?? true)
}
