import { randomBytes, randomUUID } from 'node:crypto'

import type { Account } from './accounts'
import { fail } from './failure'
import type { Tokens } from './tokens'

const LIFETIME = 3600

interface Input {
  IdentityId?: string
  Logins?: Record<string, string>
}

/** Temporary credentials for guests and for signed-in people. */
export const createIdentityPool = (tokens: Tokens, isPerson: (userId: string) => boolean) => {
  const personOf = ({ Logins }: Input): Account | undefined => {
    const [idToken] = Object.values(Logins ?? {})
    if (!idToken) return undefined
    return tokens.accountOf('id', idToken) ?? fail('NotAuthorizedException', 'Invalid login token.')
  }

  return {
    // Several tabs may ask at once: a person's identity is always the same.
    GetId: (input: Input) => ({ IdentityId: `ca-central-1:${personOf(input)?.userId ?? randomUUID()}` }),

    GetCredentialsForIdentity: (input: Input) => {
      const person = personOf(input)
      // Whoever signs in after a look around as a guest still names the guest's identity, and adopts the answered one.
      const id = person?.userId ?? /^[\w-]+:([0-9a-f-]{36})$/.exec(input.IdentityId ?? '')?.[1]
      if (!id) return fail('ResourceNotFoundException', 'There is no such identity.')
      if (!person && isPerson(id)) return fail('NotAuthorizedException', 'Access to this identity is forbidden.')
      return {
        IdentityId: `ca-central-1:${id}`,
        Credentials: {
          AccessKeyId: `ASIA${randomBytes(8).toString('hex').toUpperCase()}`,
          SecretKey: randomBytes(30).toString('base64'),
          SessionToken: tokens.issue(person ? 'user' : 'guest', id, LIFETIME),
          Expiration: Math.floor(Date.now() / 1000) + LIFETIME,
        },
      }
    },
  }
}
