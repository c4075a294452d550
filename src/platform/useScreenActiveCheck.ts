import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'

/**
 * Returns a function that tells whether the screen is still focused, for code that runs after a response. On phones
 * sheets are rendered outside of screens; there it tells whether the sheet is still mounted.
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
