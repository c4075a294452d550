import { Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'

import { type Backend, json } from '../../frame'
import { accountsOf, findAccount, personOf } from './accounts'
import { createCodes } from './codes'
import { IdentityFailure } from './failure'
import { createHosted } from './hosted'
import { createIdentityPool } from './identityPool'
import { createTokens } from './tokens'
import { createUserPool } from './userPool'

type Operations = Record<string, (input: unknown) => object>

/** Accounts, sign-in, codes and tokens in the protocol of the cloud provider's client. */
export const createIdentity = (core: Pick<Backend, 'db' | 'now' | 'sendMessage'>, key: Buffer) => {
  const { db, now } = core
  const tokens = createTokens(db, now, key)
  const userPool = createUserPool(core, tokens, createCodes(core, key))
  const identityPool = createIdentityPool(tokens, userId => userId in accountsOf(db))
  const services: Record<string, Operations> = {
    AWSCognitoIdentityProviderService: userPool,
    AWSCognitoIdentityService: identityPool,
  }

  const routes = new Hono()
  routes.route('/', createHosted(core, tokens))

  routes.post('/', async c => {
    const [service = '', name = ''] = (c.req.header('x-amz-target') ?? '').split('.')
    const operations = Object.hasOwn(services, service) ? services[service] : undefined
    const run = operations && Object.hasOwn(operations, name) ? operations[name] : undefined
    if (!run) return c.json({ __type: 'InvalidActionException', message: 'There is no such operation.' }, 400)
    try {
      return c.json(run(await json(c)))
    } catch (error) {
      if (error instanceof IdentityFailure) return c.json({ __type: error.name, message: error.message }, 400)
      if (error instanceof HTTPException) {
        return c.json({ __type: 'SerializationException', message: error.message }, error.status)
      }
      throw error
    }
  })

  return {
    routes,
    findPerson: (idOrAddress: string) => {
      const account = findAccount(db, idOrAddress)
      return account?.confirmed ? personOf(account) : undefined
    },
    personOfToken: (idToken: string) => {
      const account = tokens.accountOf('id', idToken)
      return account && personOf(account)
    },
    sessionOfToken: (idToken: string) => tokens.sessionOf('id', idToken),
    onSessionEnd: tokens.onEnd,
    isSessionToken: (token: string) => Boolean(tokens.read('guest', token) ?? tokens.read('user', token)),
  }
}
