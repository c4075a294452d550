import { createSessionGuard, onSignOut } from '@/platform/session'
import { wait } from '@/platform/wait'

import { isNotFound, isOutcomeUnknown, nameOf, statusOf } from './failure'

/** A code works once only, so it may have been taken with an answer that was lost. */
const isUsedCode = (error: unknown) => nameOf(error) === 'ExpiredCodeException'

const isOffline = (error: unknown) => statusOf(error) === 'FETCH_ERROR' || nameOf(error) === 'NetworkError'

/** Asks what is true after an answer was lost. Whoever loses one is often offline for a moment longer. */
export const retryWhileOffline = async <Answer>(ask: () => Promise<Answer>) => {
  for (const pause of [1000, 3000]) {
    try {
      return await ask()
    } catch (error) {
      if (!isOffline(error)) throw error
      await wait(pause)
    }
  }
  return ask()
}

/**
 * Sends a change. When its answer is lost, `find` looks for what has come of it: nobody hears that something failed
 * which is done. Nobody looks after a refusal, but for two: whoever removes something again finds nothing left, and whoever
 * sends a code again finds it used.
 */
export const sendWithRecovery = async <Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | false | undefined>,
): Promise<Result> => {
  // Signing out cuts calls off too, and the next person can't be asked what came of them.
  const takeStep = createSessionGuard()
  try {
    return await send()
  } catch (error) {
    const isOpen = isOutcomeUnknown(error) || isNotFound(error) || isUsedCode(error)
    const found = isOpen && (await retryWhileOffline(() => takeStep(find)).catch(() => false as const))
    if (!found) throw error
    return found
  }
}

/** The same for a change that brings nothing back. */
export const sendWithCheck = async (send: () => Promise<unknown>, isDone: () => Promise<boolean>) => {
  await sendWithRecovery(send, isDone)
}

const newest = new Map<string, Promise<unknown>>()
onSignOut(() => newest.clear())

/**
 * Sends the changes of one record one after the other, as they were made: a slow one never overwrites a later one,
 * neither at the service nor here.
 */
export const runQueued = <Result>(record: string, change: () => Promise<Result>): Promise<Result> => {
  const takeStep = createSessionGuard()
  const before = newest.get(record)
  const send = async () => {
    await before?.catch(() => undefined)
    return takeStep(change)
  }
  const own = send().finally(() => newest.get(record) === own && newest.delete(record))
  newest.set(record, own)
  return own
}
