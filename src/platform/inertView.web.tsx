import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

import { elementOf } from './browser/elementOf'
import { restoreFocus } from './browser/restoreFocus'

type Props = ViewProps & { isClosed: boolean }

/** While closed, its content can't be pressed, focused or read by screen readers. */
export const InertView = ({ isClosed, ...props }: Props) => {
  const area = useRef<View>(null)
  useLayoutEffect(() => {
    const element = elementOf(area.current)
    if (!isClosed || !element) return
    const { activeElement } = document
    const left = element.contains(activeElement) ? (activeElement as HTMLElement) : undefined
    element.inert = true
    return () => {
      element.inert = false
      restoreFocus(left)
    }
  }, [isClosed])
  return <View {...props} ref={area} />
}
