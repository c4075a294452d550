import { createHash, randomBytes, randomUUID } from 'node:crypto'

import { type Context, Hono } from 'hono'
import { html } from 'hono/html'
import { z } from 'zod'

import { type Backend, refuse } from '../../frame'
import { type Account, accountsOf, isTaken } from './accounts'
import type { Tokens } from './tokens'

const providers: Record<string, string> = { Google: 'Google', Facebook: 'Facebook', SignInWithApple: 'Apple' }

const request = z.object({
  identity_provider: z.string().refine(name => Object.hasOwn(providers, name), 'There is no such provider.'),
  redirect_uri: z.url(),
  state: z.string().min(1).max(200),
  code_challenge: z.string().length(43),
})

type Request = z.output<typeof request>

/** Profile data of a provider. */
const sampleAttributes = (provider: string): { note: string; attributes: Record<string, string> }[] => {
  const name = provider.toLowerCase()
  const index = Object.values(providers).indexOf(provider)
  return [
    {
      note: 'Everything is known',
      attributes: {
        given_name: 'Robin',
        family_name: provider,
        email: `robin@${name}.example`,
        email_verified: 'true',
        birthdate: '1991-05-20',
        phone_number: `+1415555018${index}`,
        phone_number_verified: 'true',
      },
    },
    {
      note: 'No birthday and no phone number',
      attributes: { email: `kim@${name}.example`, email_verified: 'true' },
    },
    {
      note: 'The address stays unverified',
      attributes: {
        given_name: 'Alex',
        family_name: provider,
        email: `alex@${name}.example`,
        email_verified: 'false',
        birthdate: '1990-02-11',
        phone_number: `+1415555016${index}`,
        phone_number_verified: 'true',
      },
    },
    {
      note: 'Already has an account with a password',
      attributes: { given_name: 'Paula', email: 'planner@example.com', email_verified: 'true' },
    },
  ]
}

/** Redirects only to the app: its own link scheme on phones, this origin or this machine in a browser. */
const isAppAddress = (address: string, c: Context) => {
  const { protocol, host, hostname } = new URL(address)
  if (protocol === 'zovuroriz:') return true
  return /^https?:$/.test(protocol) && (host === c.req.header('host') || ['localhost', '127.0.0.1'].includes(hostname))
}

const form = (c: Context) => c.req.parseBody().catch(() => refuse(400, 'The form is not valid.'))

const page = (provider: string, accounts: ReturnType<typeof sampleAttributes>) => html`<!doctype html>
  <html lang="en">
    <meta name="viewport" content="width=device-width" />
    <title>Sign in with ${provider}</title>
    <style>
      body { font: 16px/1.4 system-ui, sans-serif; max-width: 340px; margin: 12vh auto; padding: 0 24px; color: #222 }
      h1 { font-size: 22px }
      button { display: block; width: 100%; margin: 12px 0; padding: 14px 16px; text-align: left; font: inherit;
        background: #fff; border: 1px solid #ccc; border-radius: 12px; cursor: pointer }
      button:hover, button:focus-visible { border-color: #019aa7 }
      small { display: block; color: #666 }
    </style>
    <h1>Sign in with ${provider}</h1>
    <p>Choose a sample account to continue to Wenlow.</p>
    <form method="post">
      ${accounts.map(
        ({ note, attributes }, index) =>
          html`<button name="person" value="${index}">${attributes.email}<small>${note}</small></button>`,
      )}
      <button name="person" value="none">Cancel</button>
    </form>
  </html>`

/** Mock of the hosted sign-in page for Google, Facebook and Apple. */
export const createHosted = ({ db }: Pick<Backend, 'db'>, tokens: Tokens) => {
  const issued = new Map<string, Request & { account: Account }>()

  const accountFor = (attributes: Record<string, string>, provider: string): Account | undefined => {
    const username = `${provider}_${attributes.email}`.toLowerCase()
    const all = accountsOf(db)
    const known = Object.values(all).find(account => account.username === username)
    if (known) return known
    if (isTaken(db, 'email', attributes.email)) return undefined
    const userId = randomUUID()
    return (all[userId] = { userId, username, confirmed: true, attributes: { ...attributes }, pending: {} })
  }

  const readRequest = (c: Context) => {
    const result = request.safeParse(c.req.query())
    if (!result.success || !isAppAddress(result.data.redirect_uri, c))
      return refuse(400, 'This sign-in link is not valid.')
    return { ...result.data, provider: providers[result.data.identity_provider] ?? '' }
  }

  const routes = new Hono()

  routes.get('/oauth2/authorize', c => {
    const { provider } = readRequest(c)
    return c.html(page(provider, sampleAttributes(provider)))
  })

  routes.post('/oauth2/authorize', async c => {
    const { provider, ...query } = readRequest(c)
    const { person } = await form(c)
    const target = new URL(query.redirect_uri)
    target.searchParams.set('state', query.state)
    if (person === 'none') {
      target.searchParams.set('error', 'invalid_request')
      target.searchParams.set('error_description', 'Permissions error; error=access_denied; error_reason=user_denied')
      return c.redirect(target.href, 303)
    }
    const chosen = sampleAttributes(provider)[Number(person)] ?? refuse(400, 'There is no such account.')
    const account = accountFor(chosen.attributes, provider)
    if (account) {
      const code = randomBytes(24).toString('base64url')
      issued.set(code, { ...query, account })
      setTimeout(() => issued.delete(code), 60_000).unref()
      target.searchParams.set('code', code)
    } else {
      target.searchParams.set('error', 'An account with this email already exists.')
    }
    return c.redirect(target.href, 303)
  })

  routes.post('/oauth2/token', async c => {
    const { code, code_verifier, redirect_uri } = await form(c)
    const grant = issued.get(String(code))
    issued.delete(String(code))
    const challenge = createHash('sha256').update(String(code_verifier)).digest('base64url')
    if (!grant || grant.code_challenge !== challenge || grant.redirect_uri !== redirect_uri) {
      return c.json({ error: 'invalid_grant' }, 400)
    }
    const { AccessToken, IdToken, RefreshToken, ExpiresIn } = tokens.signIn(grant.account)
    return c.json({
      access_token: AccessToken,
      id_token: IdToken,
      refresh_token: RefreshToken,
      expires_in: ExpiresIn,
      token_type: 'Bearer',
    })
  })

  // The page keeps no session, so there is nothing to end.
  routes.get('/logout', c => {
    const address = z.url().safeParse(c.req.query('logout_uri')).data
    if (!address || !isAppAddress(address, c)) return refuse(400, 'This sign-out link is not valid.')
    return c.redirect(address, 303)
  })

  return routes
}
