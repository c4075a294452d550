import { createHash, createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto'

import type { Database } from '../../frame'
import { type Account, accountsOf } from './accounts'
import { fail } from './failure'

const HOUR = 3600
const DAY = 24 * HOUR

type Use = 'access' | 'id' | 'guest' | 'user' | 'challenge'

interface Claims {
  token_use: Use
  sub: string
  iat: number
  exp: number
  origin_jti?: string
}

/** A session on one device, which all its tokens depend on. */
interface Session {
  userId: string
  /** Hash of the refresh token. */
  secret: string
  expiresAt: number
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')

const hash = (text: string) => createHash('sha256').update(text).digest('base64url')

export const createTokens = (db: Database, now: () => Date, key: Buffer) => {
  const sessions = db.collection<Session>('sessions')
  const seconds = () => Math.floor(now().getTime() / 1000)
  const sign = (text: string) => createHmac('sha256', key).update(text).digest()

  const issue = (use: Use, sub: string, lifetime: number, more: Record<string, unknown> = {}) => {
    const iat = seconds()
    const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...more, token_use: use, sub, iat, exp: iat + lifetime })}`
    return `${text}.${sign(text).toString('base64url')}`
  }

  const read = (use: Use, token: string): Claims | undefined => {
    const [header = '', payload = '', signature = ''] = token.split('.')
    const given = Buffer.from(signature, 'base64url')
    const expected = sign(`${header}.${payload}`)
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined
    const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString())
    return claims.token_use === use && claims.exp > seconds() ? claims : undefined
  }

  /** Id of a token's session while it is valid. */
  const sessionOf = (use: 'access' | 'id', token: string) => {
    const id = read(use, token)?.origin_jti ?? ''
    return sessions[id] && id
  }

  const accountOf = (use: 'access' | 'id', token: string): Account | undefined => {
    const session = sessions[sessionOf(use, token) ?? '']
    return session && accountsOf(db)[session.userId]
  }

  const listeners: ((session: string) => void)[] = []

  const end = (id: string) => {
    delete sessions[id]
    for (const listener of listeners) listener(id)
  }

  const results = (account: Account, origin: string) => {
    const shared = { origin_jti: origin, iss: 'wenlow-local', auth_time: seconds() }
    return {
      AccessToken: issue('access', account.userId, HOUR, { ...shared, jti: randomUUID(), username: account.username }),
      IdToken: issue('id', account.userId, HOUR, {
        ...shared,
        ...account.attributes,
        'cognito:username': account.username,
      }),
      ExpiresIn: HOUR,
      TokenType: 'Bearer',
    }
  }

  return {
    issue,
    read,
    sessionOf,
    accountOf,

    /** Reports each session that ends. */
    onEnd: (listener: (session: string) => void) => void listeners.push(listener),

    signIn: (account: Account) => {
      for (const [id, session] of Object.entries(sessions)) {
        if (session.expiresAt < seconds()) end(id)
      }
      const origin = randomUUID()
      const secret = randomBytes(32).toString('base64url')
      sessions[origin] = { userId: account.userId, secret: hash(secret), expiresAt: seconds() + 30 * DAY }
      return { ...results(account, origin), RefreshToken: `${origin}.${secret}` }
    },

    refresh: (refreshToken: string) => {
      const [origin = '', secret = ''] = refreshToken.split('.')
      const session = sessions[origin]
      const account = session && accountsOf(db)[session.userId]
      if (!account || session.secret !== hash(secret) || session.expiresAt < seconds()) {
        return fail('NotAuthorizedException', 'Refresh Token has been revoked')
      }
      return { ...results(account, origin), RefreshToken: refreshToken }
    },

    revoke: (refreshToken: string) => {
      const [origin = '', secret = ''] = refreshToken.split('.')
      if (sessions[origin]?.secret === hash(secret)) end(origin)
    },

    /** Ends all sessions of a user except the given one. */
    revokeAll: (userId: string, except?: string) => {
      for (const [id, session] of Object.entries(sessions)) {
        if (session.userId === userId && id !== except) end(id)
      }
    },
  }
}

export type Tokens = ReturnType<typeof createTokens>
