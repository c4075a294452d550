import { type ReactNode, use, useEffect } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'

import { InertView } from '@/platform/inertView'
import { InOverlayContext } from '@/platform/inOverlayContext'
import { closeAllOverlays } from '@/platform/overlayStack'

type Props = {
  /** The form is being submitted. */
  isSending: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Locks its fields during a submission and closes the keyboard and open sheets. Keep the back control and the submit
 * button outside.
 */
export const FormArea = ({ isSending, style, children }: Props) => {
  // Inside a sheet this would close the form itself.
  const isOverScreen = use(InOverlayContext)
  useEffect(() => {
    if (!isSending) return
    Keyboard.dismiss()
    if (!isOverScreen) closeAllOverlays()
  }, [isSending, isOverScreen])

  return (
    <InertView isClosed={isSending} style={style}>
      {children}
    </InertView>
  )
}
