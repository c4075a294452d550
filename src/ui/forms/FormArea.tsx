import { type ReactNode, use, useEffect } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'

import { InertView } from '@/platform/inertView'
import { InOverlayContext } from '@/platform/inOverlayContext'
import { closeAllOverlays } from '@/platform/overlayStack'

type Props = {
  /** What stands in the form is on its way. */
  isSending: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * What is being sent can't be changed: the fields in here are closed from the press until the answer, with the keyboard
 * and the sheets that they have opened. Keep the way back and the button that sends outside.
 */
export const FormArea = ({ isSending, style, children }: Props) => {
  // A form in a sheet would close itself.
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
