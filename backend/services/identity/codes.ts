import { createHmac, randomInt } from 'node:crypto'

import type { Backend } from '../../frame'
import type { Account, Address } from './accounts'
import { fail } from './failure'

const LIFETIME = 5 * 60 * 1000
const TRIES = 5

interface SentCode {
  hash: string
  expiresAt: number
  triesLeft: number
  kind: Address
  to: string
}

export type Purpose = 'sign-up' | 'sign-in' | 'reset-password' | `verify-${Address}`

const masked = (kind: Address, to: string) =>
  kind === 'email' ? to.replace(/^(.).*@(.).*$/, '$1***@$2***') : `+*******${to.slice(-4)}`

/** Sends one-time codes and checks them. For each person and purpose only the newest one counts. */
export const createCodes = ({ db, now, sendMessage }: Pick<Backend, 'db' | 'now' | 'sendMessage'>, key: Buffer) => {
  const codes = db.collection<SentCode>('codes')
  const hash = (id: string, code: string) => createHmac('sha256', key).update(`${id}:${code}`).digest('base64url')

  return {
    send: (account: Account, purpose: Purpose, kind: Address, to: string, length = 6) => {
      const id = `${purpose}:${account.userId}`
      const code = String(randomInt(10 ** length)).padStart(length, '0')
      codes[id] = { hash: hash(id, code), expiresAt: now().getTime() + LIFETIME, triesLeft: TRIES, kind, to }
      sendMessage({ to, code, kind: purpose })
      return {
        AttributeName: kind,
        DeliveryMedium: kind === 'email' ? 'EMAIL' : 'SMS',
        Destination: masked(kind, to),
      }
    },

    /** Uses up the code and tells the address that it proves, or refuses. */
    redeem: (account: Account, purpose: Purpose, code: string) => {
      const id = `${purpose}:${account.userId}`
      const sent = codes[id]
      if (!sent || sent.expiresAt < now().getTime() || sent.triesLeft === 0) {
        delete codes[id]
        return fail('ExpiredCodeException', 'Invalid code provided, please request a code again.')
      }
      if (sent.hash !== hash(id, code)) {
        sent.triesLeft -= 1
        return fail('CodeMismatchException', 'Invalid verification code provided, please try again.')
      }
      delete codes[id]
      return { kind: sent.kind, to: sent.to }
    },
  }
}

export type Codes = ReturnType<typeof createCodes>
