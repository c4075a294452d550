import type { ReactNode } from 'react'
import HostedToast, { type ToastConfig } from 'react-native-toast-message'

import { Overlay } from '@/platform/overlay'

import { UntilHidden } from './UntilHidden'

/** After this time the toast has slid out, and its component may go. */
const SLIDE_OUT = 500

/** A toast host for one component: it draws that component's toast, whatever the request says. */
export const OwnToastHost = ({ onHidden, children }: { onHidden: () => void; children: ReactNode }) => {
  const config: ToastConfig = {
    customType: ({ isVisible }) => <UntilHidden isVisible={isVisible}>{children}</UntilHidden>,
  }
  return (
    <Overlay>
      <HostedToast config={config} onHide={() => setTimeout(onHidden, SLIDE_OUT)} />
    </Overlay>
  )
}
