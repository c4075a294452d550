import { useRef, useState } from 'react'

import { captureSession } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useScreenBlur } from '@/platform/useScreenBlur'
import { showFailure } from '@/services/utils/failure'

export type Then<Result> = {
  /** Called after success while the screen is still active. */
  onDone?: (result: Result) => void
  /** Shows an alert by default. */
  onFailure?: (error: unknown) => void
  /** Log text before the error of a failure. */
  log?: string
}

/** Never resolves: keeps the action running until the navigator replaces the screen. */
export const untilReplaced = () => new Promise<never>(() => {})

const outcomeOf = async <Result>(work: () => Promise<Result> | Result, log = 'An action failed:') => {
  try {
    return { result: await work() }
  } catch (error) {
    console.warn(log, error)
    return { error }
  }
}

/**
 * Runs one async action at a time. The callbacks are skipped if the user has left the screen or after `cancel`. `run`
 * resolves to whether the action succeeded.
 */
export const useAction = () => {
  const isOpen = useScreenActiveCheck()
  // A second press can arrive before the re-render; the ref blocks it.
  const running = useRef<object>(undefined)
  const [isRunning, setRunning] = useState(false)

  const cancel = () => {
    running.current = undefined
    setRunning(false)
  }

  const run = async <Result>(
    work: () => Promise<Result> | Result,
    { onDone, onFailure = showFailure, log }: Then<Result> = {},
  ): Promise<boolean> => {
    if (running.current) return false
    const own = {}
    running.current = own
    setRunning(true)
    const outcome = await outcomeOf(work, log)
    const isWanted = running.current === own
    if (isWanted) cancel()
    if (isWanted && isOpen()) {
      if ('error' in outcome) onFailure(outcome.error)
      else onDone?.(outcome.result)
    }
    return !('error' in outcome)
  }

  return { run, isRunning, cancel }
}

/**
 * Latest request wins: a new one, or leaving the screen, drops the previous response. In a sheet, call `cancel` when it
 * closes.
 */
export const useLatestRequest = () => {
  const action = useAction()
  useScreenBlur(action.cancel)
  const run: typeof action.run = (work, then) => {
    action.cancel()
    return action.run(work, then)
  }
  return { ...action, run }
}

type ThenSaved<Result> = Then<Result> & {
  /** Called instead of `onDone` when the user has left the screen, but not after a sign-out. */
  onDoneElsewhere?: () => void
}

/**
 * Runs saves in parallel without dropping any. Failures are reported on any screen until the user signs out. The API
 * queues changes of the same record.
 */
export const useSave = () => {
  const isOpen = useScreenActiveCheck()
  const [count, setCount] = useState(0)

  const save = async <Result>(
    change: () => Promise<Result> | Result,
    { onDone, onDoneElsewhere, onFailure = showFailure, log }: ThenSaved<Result> = {},
  ): Promise<boolean> => {
    const isSameSession = captureSession()
    setCount(before => before + 1)
    const outcome = await outcomeOf(change, log)
    setCount(before => before - 1)
    if ('error' in outcome) {
      if (isSameSession()) onFailure(outcome.error)
      return false
    }
    if (isOpen()) onDone?.(outcome.result)
    else if (isSameSession()) onDoneElsewhere?.()
    return true
  }

  return { save, isSaving: count > 0 }
}
