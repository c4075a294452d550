import { useRef, useState } from 'react'

import { useIsOpen } from '@/platform/useIsOpen'
import { showFailure } from '@/services/utils/failure'

type Then<Result> = {
  /** Goes on once it worked, while the screen that asked is still in view. */
  onDone?: (result: Result) => void
  /** Tells why it didn't; without it an alert does. Nobody is told who has left the screen. */
  onFailure?: (error: unknown) => void
}

/**
 * Runs what a press starts: one run at a time, a failure is told, and an answer that comes after people have left the
 * screen changes nothing there. `run` answers whether it worked.
 */
export const useAction = () => {
  const isOpen = useIsOpen()
  // A second press can come before the screen is drawn anew: the reference stops that one.
  const running = useRef(false)
  const [isRunning, setRunning] = useState(false)

  const run = async <Result>(
    work: () => Promise<Result>,
    { onDone, onFailure = showFailure }: Then<Result> = {},
  ): Promise<boolean> => {
    if (running.current) return false
    running.current = true
    setRunning(true)
    const outcome = await work().then(
      result => ({ result }),
      (error: unknown) => ({ error }),
    )
    running.current = false
    setRunning(false)
    if ('error' in outcome) {
      console.warn('An action failed:', outcome.error)
      if (isOpen()) onFailure(outcome.error)
      return false
    }
    if (isOpen()) onDone?.(outcome.result)
    return true
  }

  return { run, isRunning }
}
