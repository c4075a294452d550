import { createSessionGuard, onSignOut } from '@/platform/session'
import { wait } from '@/platform/wait'

import { isNotFound, isOutcomeUnknown, nameOf, statusOf } from './failure'

/** A code works once, so this error may follow a successful request with a lost response. */
const isUsedCode = (error: unknown) => nameOf(error) === 'ExpiredCodeException'

const isOffline = (error: unknown) => statusOf(error) === 'FETCH_ERROR' || nameOf(error) === 'NetworkError'

/** Retries a read after a lost response, since the connection is often down for a moment longer. */
export const retryWhileOffline = async <Result>(read: () => Promise<Result>) => {
  for (const pause of [1000, 3000]) {
    try {
      return await read()
    } catch (error) {
      if (!isOffline(error)) throw error
      await wait(pause)
    }
  }
  return read()
}

/**
 * Sends a change. After a lost response, `find` looks for its result, so that no completed change is reported as
 * failed. It also runs after two refusals that a retry can cause: a missing record and a used code.
 */
export const sendWithRecovery = async <Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | false | undefined>,
): Promise<Result> => {
  // Signing out aborts requests, and the next user can't check their result.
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

/** `sendWithRecovery` for changes without a result. */
export const sendWithCheck = async (send: () => Promise<unknown>, isDone: () => Promise<boolean>) => {
  await sendWithRecovery(send, isDone)
}

const newest = new Map<string, Promise<unknown>>()
onSignOut(() => newest.clear())

/** Runs the changes of one record in order, so that a slow one never overwrites a later one. */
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
