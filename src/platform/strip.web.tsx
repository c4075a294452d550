import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

import { dragScrollByMouse } from './browser/mouseDragScroll'
import { useScrollStop } from './browser/useScrollStop'

/** Browsers don't scroll to a focused element that is partly visible. */
const showFocused = ({ target }: FocusEvent) => {
  if (target instanceof HTMLElement && target.matches(':focus-visible'))
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
}

export const Strip = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const strip = useRef<ScrollView>(null)
  useScrollStop(strip)
  useImperativeHandle(ref, () => strip.current as ScrollView, [])
  useEffect(() => {
    const element = strip.current?.getScrollableNode() as unknown as HTMLElement
    element.addEventListener('focusin', showFocused)
    // Runs on unmount.
    return dragScrollByMouse(element).stop
  }, [])
  return <ScrollView horizontal ref={strip} showsHorizontalScrollIndicator={false} {...props} />
}
