import { defaultStorage } from 'aws-amplify/utils'

import { postIdentity } from './identityRequest'
import { settings } from './settings'
import { tokenStorage } from './tokenStorage'
import { wait } from './wait'
import { withTimeout } from './withTimeout'

const KEY = 'endedSessions'
const storage = tokenStorage ?? defaultStorage

/** Refresh tokens of signed-out sessions that the service hasn't revoked yet. */
const ended = new Set<string>()

const save = () =>
  (ended.size ? storage.setItem(KEY, JSON.stringify([...ended])) : storage.removeItem(KEY)).catch(error =>
    console.warn('An ended session could not be stored:', error),
  )

const revoke = async (refreshToken: string) => {
  const input = { ClientId: settings.identity.userPoolClientId, Token: refreshToken }
  const { status } = await withTimeout({ response: postIdentity('RevokeToken', input) })
  if (status >= 500) throw new Error(`The service answered ${status}.`)
}

const tryToEnd = async (refreshToken: string, pause = 5000): Promise<void> => {
  try {
    await revoke(refreshToken)
    ended.delete(refreshToken)
    await save()
  } catch (error) {
    console.warn('The session could not be ended yet:', error)
    void wait(pause).then(() => tryToEnd(refreshToken, Math.min(pause * 2, 300_000)))
  }
}

/** Until a session is revoked, its user's push notifications still reach this device. */
export const endSession = async (refreshToken: string) => {
  ended.add(refreshToken)
  await save()
  await tryToEnd(refreshToken)
}

/** Retries revocations that were interrupted when the app was closed. */
export const endEarlierSessions = async () => {
  const stored = await storage.getItem(KEY)
  const tokens: string[] = stored ? JSON.parse(stored) : []
  await Promise.all(tokens.map(endSession))
}
