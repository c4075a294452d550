import { randomBytes, randomUUID } from 'node:crypto'

import { z } from 'zod'

import type { Account } from './accounts'
import { fail } from './failure'
import { operation } from './operation'
import type { Tokens } from './tokens'

const LIFETIME = 3600

const input = z.object({ IdentityId: z.string().nullish(), Logins: z.record(z.string(), z.string()).nullish() })

type Input = z.output<typeof input>

export const createIdentityPool = (tokens: Tokens, isPerson: (userId: string) => boolean) => {
  const personOf = ({ Logins }: Input): Account | undefined => {
    const [idToken] = Object.values(Logins ?? {})
    if (!idToken) return undefined
    return tokens.accountOf('id', idToken) ?? fail('NotAuthorizedException', 'Invalid login token.')
  }

  return {
    // Parallel requests of several tabs must get the same identity.
    GetId: operation(input, request => ({ IdentityId: `ca-central-1:${personOf(request)?.userId ?? randomUUID()}` })),

    GetCredentialsForIdentity: operation(input, request => {
      const person = personOf(request)
      const requested = /^[\w-]+:([0-9a-f-]{36})$/.exec(request.IdentityId ?? '')?.[1]
      if (!requested) return fail('ResourceNotFoundException', 'There is no such identity.')
      // Only guest identities can be taken over by another login.
      if (isPerson(requested) && requested !== person?.userId) {
        return fail('NotAuthorizedException', "Logins don't match. Please include at least one valid login.")
      }
      // A client that signs in still sends its guest identity, and adopts the returned one.
      const id = person?.userId ?? requested
      return {
        IdentityId: `ca-central-1:${id}`,
        Credentials: {
          AccessKeyId: `ASIA${randomBytes(8).toString('hex').toUpperCase()}`,
          SecretKey: randomBytes(30).toString('base64'),
          SessionToken: tokens.issue(person ? 'user' : 'guest', id, LIFETIME),
          Expiration: Math.floor(Date.now() / 1000) + LIFETIME,
        },
      }
    }),
  }
}
