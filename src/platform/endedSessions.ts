import { defaultStorage } from 'aws-amplify/utils'

import { postIdentity } from './identityRequest'
import { settings } from './settings'
import { tokenStorage } from './tokenStorage'
import { wait } from './wait'

const KEY = 'endedSessions'
const storage = tokenStorage ?? defaultStorage

/** People have signed out of them on this device, and the service hasn't heard of it. */
const ended = new Set<string>()

const remember = () =>
  (ended.size ? storage.setItem(KEY, JSON.stringify([...ended])) : storage.removeItem(KEY)).catch(error =>
    console.warn('A sign-out could not be noted:', error),
  )

const revoke = async (refreshToken: string) => {
  const { status } = await postIdentity('RevokeToken', {
    ClientId: settings.identity.userPoolClientId,
    Token: refreshToken,
  })
  if (status >= 500) throw new Error(`The service answered ${status}.`)
}

const tryToEnd = async (refreshToken: string, pause = 5000): Promise<void> => {
  try {
    await revoke(refreshToken)
    ended.delete(refreshToken)
    await remember()
  } catch (error) {
    console.warn('The session could not be ended yet:', error)
    void wait(pause).then(() => tryToEnd(refreshToken, Math.min(pause * 2, 300_000)))
  }
}

/** As long as a session lasts, its person's pushes go on coming to this device. */
export const endSession = async (refreshToken: string) => {
  ended.add(refreshToken)
  await remember()
  await tryToEnd(refreshToken)
}

/** Goes on where the app was closed before the service had heard of a sign-out. */
export const endSessionsOfBefore = async () => {
  const noted = await storage.getItem(KEY)
  const tokens: string[] = noted ? JSON.parse(noted) : []
  await Promise.all(tokens.map(endSession))
}
