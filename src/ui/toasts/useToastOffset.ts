import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import { addToastOffset } from './toastOffsets'

/**
 * Keeps toasts above a footer: pass the result as its `onLayout`. `bottom` is the footer's distance from the window's
 * lower edge.
 */
export const useToastOffset = (bottom = 0) => {
  const navigation = use(NavigationContext)
  const [height, setHeight] = useState(0)

  useEffect(() => {
    // On phones sheets render outside the navigator, and toasts are positioned above them anyway.
    if (!navigation || !height) return
    return addToastOffset({ height: height + bottom, isInView: navigation.isFocused })
  }, [navigation, height, bottom])

  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
