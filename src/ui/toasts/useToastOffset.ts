import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import { addToastOffset } from './toastOffsets'

/**
 * Keeps toasts above what stays at a screen's foot: gives what it has to have as its `onLayout`. `bottom` is how far it
 * stands above the screen's lower edge.
 */
export const useToastOffset = (bottom = 0) => {
  const navigation = use(NavigationContext)
  const [height, setHeight] = useState(0)

  useEffect(() => {
    // A phone's sheets stand outside every screen, and no toast lies over them.
    if (!navigation || !height) return
    return addToastOffset({ height: height + bottom, isInView: navigation.isFocused })
  }, [navigation, height, bottom])

  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
