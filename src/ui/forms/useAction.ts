import { useRef, useState } from 'react'

import { useIsOpen } from '@/platform/useIsOpen'
import { showFailure } from '@/services/utils/failure'

export type Then<Result> = {
  /** Goes on once it worked, while the screen that asked is still in view. */
  onDone?: (result: Result) => void
  /** Tells why it didn't; without it an alert does. Whoever has left the screen is told nothing. */
  onFailure?: (error: unknown) => void
}

/** Ends an action after which other screens take over by themselves: it goes on running until they do. */
export const untilReplaced = () => new Promise<never>(() => {})

/**
 * Runs what a press starts: one run at a time, a failure is told, and an answer that comes after people have left the
 * screen changes nothing there. `run` answers whether it worked; after `forget` the answer no longer counts, and the
 * next run may start.
 */
export const useAction = () => {
  const isOpen = useIsOpen()
  // A second press can come before the screen is drawn anew: the reference stops that one.
  const running = useRef<object>(undefined)
  const [isRunning, setRunning] = useState(false)

  const forget = () => {
    running.current = undefined
    setRunning(false)
  }

  const run = async <Result>(
    work: () => Promise<Result> | Result,
    { onDone, onFailure = showFailure }: Then<Result> = {},
  ): Promise<boolean> => {
    if (running.current) return false
    const own = {}
    running.current = own
    setRunning(true)
    const attempt = async () => work()
    const outcome = await attempt().then(
      result => ({ result }),
      (error: unknown) => ({ error }),
    )
    const isWanted = running.current === own
    if (isWanted) forget()
    if ('error' in outcome) {
      console.warn('An action failed:', outcome.error)
      if (isWanted && isOpen()) onFailure(outcome.error)
      return false
    }
    if (isWanted && isOpen()) onDone?.(outcome.result)
    return true
  }

  return { run, isRunning, forget }
}
