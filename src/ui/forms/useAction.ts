import { useRef, useState } from 'react'

import { captureSession } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useScreenBlur } from '@/platform/useScreenBlur'
import { showFailure } from '@/services/utils/failure'

export type Then<Result> = {
  /** Goes on once it worked, while the screen that asked is still in view. */
  onDone?: (result: Result) => void
  /** Tells why it didn't; without it an alert does. */
  onFailure?: (error: unknown) => void
  /** Log text before the error of a failure. */
  log?: string
}

/** Ends an action after which other screens take over by themselves: it goes on running until they do. */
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
 * Runs what a press starts on the way to the next step: one run at a time, and an answer that comes after people have
 * left the screen changes and tells nothing there. `run` answers whether it worked; after `forget` the answer no longer
 * counts, and the next run may start.
 */
export const useAction = () => {
  const isOpen = useScreenActiveCheck()
  // A second press can come before the screen is drawn anew: the reference stops that one.
  const running = useRef<object>(undefined)
  const [isRunning, setRunning] = useState(false)

  const forget = () => {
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
    if (isWanted) forget()
    if (isWanted && isOpen()) {
      if ('error' in outcome) onFailure(outcome.error)
      else onDone?.(outcome.result)
    }
    return !('error' in outcome)
  }

  return { run, isRunning, forget }
}

/**
 * Asks for what somebody has chosen: only the newest question counts, and leaving the screen ends it, so that nobody is
 * taken anywhere by an earlier press. What is asked for in a sheet ends with `forget` when that closes.
 */
export const useLatestRequest = () => {
  const { run, isRunning, forget } = useAction()
  useScreenBlur(forget)
  const ask = <Answer>(question: () => Promise<Answer> | Answer, then?: Then<Answer>) => {
    forget()
    return run(question, then)
  }
  return { ask, isAsking: isRunning, forget }
}

/**
 * Saves changes of records. None is dropped because another one is under way, and a failure is told wherever people are
 * by then, unless they have signed out. The services' calls send the changes of one record one after the other.
 */
export const useSave = () => {
  const isOpen = useScreenActiveCheck()
  const [count, setCount] = useState(0)

  const save = async <Result>(
    change: () => Promise<Result> | Result,
    { onDone, onFailure = showFailure, log }: Then<Result> = {},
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
    return true
  }

  return { save, isSaving: count > 0 }
}
