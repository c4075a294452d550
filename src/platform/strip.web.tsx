import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

import { pullByMouse } from './mousePull'

export const Strip = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const strip = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => strip.current as ScrollView, [])
  useEffect(() => pullByMouse(strip.current?.getScrollableNode() as HTMLElement).stop, [])
  return <ScrollView horizontal ref={strip} showsHorizontalScrollIndicator={false} {...props} />
}
