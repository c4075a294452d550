import { useEffect, useEffectEvent } from 'react'

import { closeTopOverlay, registerOverlay } from '@/platform/overlayStack'

/**
 * Lets Back close something that lies over the screen, while it is open. Gives what a dialog does when the system asks it
 * to close.
 */
export const useClosedByBack = (onClose: () => void, isOpen = true) => {
  const close = useEffectEvent(onClose)
  useEffect(() => (isOpen ? registerOverlay(() => close()) : undefined), [isOpen])
  return closeTopOverlay
}
