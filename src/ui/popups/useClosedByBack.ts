import { useEffect, useEffectEvent } from 'react'

import { closeOnBack, closeTop } from '@/platform/backHandlers'

/** Lets Back close something that lies over the screen. Gives what a dialog does when the system asks it to close. */
export const useClosedByBack = (onClose: () => void) => {
  const close = useEffectEvent(onClose)
  useEffect(() => closeOnBack(() => close()), [])
  return closeTop
}
