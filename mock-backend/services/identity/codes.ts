import { createHmac, randomUUID } from 'node:crypto'

import { MINUTE } from '@/services/utils/durations'

import type { Backend } from '../../frame'
import type { Address } from './accounts'
import { fail } from './failure'

const LIFETIME = 5 * MINUTE
/** On one device. */
const TRIES = 5
/** On all devices together: a stranger's wrong codes leave room for the owner of an address, but not for endless ones. */
const MOST_TRIES = 25
/** How long there is no other code after all tries have failed. */
const PAUSE = 15 * MINUTE

interface SentCode {
  /** The code follows from it and from the server's key. */
  seed: string
  expiresAt: number
  /** The device of each wrong code; "" where none is named. Absent from codes that an earlier version has sent. */
  wrong?: string[]
  kind: Address
  to: string
}

const isOver = ({ wrong = [] }: SentCode, device: string) =>
  wrong.length >= MOST_TRIES || wrong.filter(one => one === device).length >= TRIES

export type Purpose = 'sign-up' | 'sign-in' | 'reset-password' | `verify-${Address}`

const masked = (kind: Address, to: string) =>
  kind === 'email' ? to.replace(/^(.).*@(.).*$/, '$1***@$2***') : `+*******${to.slice(-4)}`

/**
 * Sends one-time codes and checks them. Asked for again, the same code goes out again: messages overtake each other,
 * and a new code would bring new tries to whoever guesses.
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
    /** `owner` is a user id, or the address itself while nobody has proved it. */
    send: (owner: string, purpose: Purpose, kind: Address, to: string, device = '') => {
      for (const [id, { expiresAt }] of Object.entries(codes)) if (expiresAt < time()) delete codes[id]
      const id = `${purpose}:${owner}`
      const earlier = codes[id]
      if (earlier && isOver(earlier, device))
        fail('LimitExceededException', 'Attempt limit exceeded, please try after some time.')
      const sent: SentCode = {
        seed: earlier?.to === to ? earlier.seed : randomUUID(),
        // Another device's pause lasts as long as it was going to.
        expiresAt: Math.max(time() + LIFETIME, earlier?.expiresAt ?? 0),
        wrong: earlier?.wrong,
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

    /** Uses up the code and tells the address that it proves, or refuses. */
    redeem: (owner: string, purpose: Purpose, code: string, device = '') => {
      const id = `${purpose}:${owner}`
      const sent = codes[id]
      if (!sent || sent.expiresAt < time()) {
        return fail('ExpiredCodeException', 'Invalid code provided, please request a code again.')
      }
      if (isOver(sent, device)) {
        fail('TooManyFailedAttemptsException', 'Attempt limit exceeded, please try after some time.')
      }
      if (code !== codeOf(id, sent)) {
        sent.wrong = [...(sent.wrong ?? []), device]
        if (isOver(sent, device)) sent.expiresAt = time() + PAUSE
        return fail('CodeMismatchException', 'Invalid verification code provided, please try again.')
      }
      delete codes[id]
      return { kind: sent.kind, to: sent.to }
    },
  }
}

export type Codes = ReturnType<typeof createCodes>
