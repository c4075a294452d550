import { useEffect, useEffectEvent } from 'react'

import { closeTopOverlay, registerOverlay } from '@/platform/overlayStack'

/** Closes an open overlay by Back. Returns the handler for a native dialog's `onRequestClose`. */
export const useClosedByBack = (onClose: () => void, isOpen = true) => {
  const close = useEffectEvent(onClose)
  useEffect(() => (isOpen ? registerOverlay(() => close()) : undefined), [isOpen])
  return closeTopOverlay
}
