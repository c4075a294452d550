import { createHmac, randomUUID } from 'node:crypto'

import { MINUTE } from '@/services/utils/durations'

import type { Backend } from '../../frame'
import type { Address } from './accounts'
import { fail } from './failure'

const LIFETIME = 5 * MINUTE
const MOST_TRIES = 5
/** No further code is sent for this time once all tries have failed. */
const PAUSE = 15 * MINUTE

interface SentCode {
  /** The code is derived from it and the server's key. */
  seed: string
  expiresAt: number
  failedTries?: number
  kind: Address
  to: string
}

const isOver = ({ failedTries = 0 }: SentCode) => failedTries >= MOST_TRIES

export type Purpose = 'sign-up' | 'sign-in' | 'reset-password' | `verify-${Address}`

const masked = (kind: Address, to: string) =>
  kind === 'email' ? to.replace(/^(.).*@(.).*$/, '$1***@$2***') : `+*******${to.slice(-4)}`

/**
 * Sends and checks one-time codes. A repeated request sends the same code: messages may arrive out of order, and a new
 * code would allow more guesses.
 */
export const createCodes = ({ db, now, sendMessage }: Pick<Backend, 'db' | 'now' | 'sendMessage'>, key: Buffer) => {
  const codes = db.collection<SentCode>('codes')
  const time = () => now().getTime()

  const codeOf = (id: string, { seed }: SentCode) => {
    const length = id.startsWith('sign-in:') ? 8 : 6
    const number = createHmac('sha256', key).update(`${id}:${seed}`).digest().readUIntBE(0, 6)
    return String(number % 10 ** length).padStart(length, '0')
  }

  return {
    send: (userId: string, purpose: Purpose, kind: Address, to: string) => {
      for (const [id, { expiresAt }] of Object.entries(codes)) if (expiresAt < time()) delete codes[id]
      const id = `${purpose}:${userId}`
      const earlier = codes[id]
      if (earlier && isOver(earlier))
        fail('LimitExceededException', 'Attempt limit exceeded, please try after some time.')
      const sent: SentCode = {
        seed: earlier?.to === to ? earlier.seed : randomUUID(),
        expiresAt: time() + LIFETIME,
        failedTries: earlier?.failedTries,
        kind,
        to,
      }
      codes[id] = sent
      sendMessage({ to, code: codeOf(id, sent), kind: purpose })
      return {
        AttributeName: kind,
        DeliveryMedium: kind === 'email' ? 'EMAIL' : 'SMS',
        Destination: masked(kind, to),
      }
    },

    /** Consumes the code and returns the address that it verifies, or fails. */
    redeem: (userId: string, purpose: Purpose, code: string) => {
      const id = `${purpose}:${userId}`
      const sent = codes[id]
      if (!sent || sent.expiresAt < time()) {
        return fail('ExpiredCodeException', 'Invalid code provided, please request a code again.')
      }
      if (isOver(sent)) {
        fail('TooManyFailedAttemptsException', 'Attempt limit exceeded, please try after some time.')
      }
      if (code !== codeOf(id, sent)) {
        sent.failedTries = (sent.failedTries ?? 0) + 1
        if (isOver(sent)) sent.expiresAt = time() + PAUSE
        return fail('CodeMismatchException', 'Invalid verification code provided, please try again.')
      }
      delete codes[id]
      return { kind: sent.kind, to: sent.to }
    },
  }
}

export type Codes = ReturnType<typeof createCodes>
