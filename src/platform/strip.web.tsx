import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

import { dragScrollByMouse } from './mouseDragScroll'
import { useScrollStop } from './useScrollStop'

/** The browser leaves what it sees in part where it is. */
const showFocused = ({ target }: FocusEvent) => {
  if (target instanceof HTMLElement && target.matches(':focus-visible'))
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
}

export const Strip = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const strip = useRef<ScrollView>(null)
  useScrollStop(strip)
  useImperativeHandle(ref, () => strip.current as ScrollView, [])
  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement
    element.addEventListener('focusin', showFocused)
    // It goes with the strip.
    return dragScrollByMouse(element).stop
  }, [])
  return <ScrollView horizontal ref={strip} showsHorizontalScrollIndicator={false} {...props} />
}
