import { useEffect, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

import { pullByMouse } from './mousePull'

export const Strip = (props: ScrollViewProps) => {
  const strip = useRef<ScrollView>(null)
  useEffect(() => pullByMouse(strip.current?.getScrollableNode() as HTMLElement).stop, [])
  return <ScrollView horizontal ref={strip} showsHorizontalScrollIndicator={false} {...props} />
}
