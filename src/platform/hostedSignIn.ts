import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomBytes } from 'expo-crypto'

import { openHostedPage, redirectAddress } from './hostedPage'
import { settings } from './settings'
import { withTimeout } from './withTimeout'

export type Provider = 'Apple' | 'Google' | 'Facebook'

interface HostedTokens {
  access_token: string
  id_token: string
  refresh_token: string
}

const randomText = () => Array.from(getRandomBytes(32), byte => byte.toString(16).padStart(2, '0')).join('')

const challengeOf = async (verifier: string) => {
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 })
  return hash.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')
}

const hostedAddress = () => {
  const { hostedDomain, endpoint } = settings.identity
  return hostedDomain ? `https://${hostedDomain}` : endpoint
}

/** Some providers report a cancelled sign-in only in the description of another error. */
const isCancelled = (result: URLSearchParams) =>
  /access_denied|user_cancelled_authorize/.test(`${result.get('error')} ${result.get('error_description')}`)

/** Resolves with undefined when the user cancels, or when the page can't be opened. */
export const hostedSignIn = async (
  provider: Provider,
  onReturn: () => void,
): Promise<HostedTokens | 'refused' | undefined> => {
  if (!hostedAddress()) throw new Error(`Signing in with ${provider} isn't available in this build.`)
  const client = { client_id: settings.identity.userPoolClientId, redirect_uri: redirectAddress() }
  const state = randomText()
  const verifier = randomText()

  const redirect = await openHostedPage(async () => {
    const query = new URLSearchParams({
      ...client,
      response_type: 'code',
      scope: 'phone email profile openid aws.cognito.signin.user.admin',
      identity_provider: provider === 'Apple' ? 'SignInWithApple' : provider,
      state,
      // The provider keeps its own session after a sign-out, which belongs to the former user.
      prompt: 'select_account',
      code_challenge: await challengeOf(verifier),
      code_challenge_method: 'S256',
    })
    return `${hostedAddress()}/oauth2/authorize?${query}`
  }).catch(() => undefined)
  if (!redirect) return undefined

  const result = new URLSearchParams(redirect.split('#')[0]?.split('?')[1])
  // A response with another state may come from an attacker who wants the user signed in to their account.
  if (result.get('state') !== state) throw new Error('The sign-in failed.')
  const code = result.get('code')
  if (!code) return isCancelled(result) ? undefined : 'refused'

  onReturn()
  const response = await withTimeout({
    response: fetch(`${hostedAddress()}/oauth2/token`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({
        ...client,
        grant_type: 'authorization_code',
        code,
        code_verifier: verifier,
      }).toString(),
    }),
  })
  if (!response.ok) throw new Error('The sign-in failed.')
  return (await response.json()) as HostedTokens
}

/**
 * Ends the hosted page's own session; otherwise the next user of this device would be signed in without a password.
 * Resolves with whether it worked.
 */
export const hostedSignOut = async () => {
  const query = new URLSearchParams({
    client_id: settings.identity.userPoolClientId,
    logout_uri: redirectAddress(),
  })
  const redirect = await openHostedPage(async () => `${hostedAddress()}/logout?${query}`).catch(() => undefined)
  return redirect !== undefined
}
