import { Amplify } from 'aws-amplify'
import {
  autoSignIn as autoSignInCall,
  confirmSignIn as confirmSignInCall,
  fetchAuthSession,
  fetchUserAttributes as fetchUserAttributesCall,
  resetPassword as resetPasswordCall,
  sendUserAttributeVerificationCode as sendUserAttributeVerificationCodeCall,
  updateUserAttribute as updateUserAttributeCall,
  updateUserAttributes as updateUserAttributesCall,
} from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'
import { ConsoleLogger, Hub } from 'aws-amplify/utils'

import { endSessionsOfBefore } from './endedSessions'
import { hostedSignIn, hostedSignOut, type Provider } from './hostedSignIn'
import { postIdentityOnce } from './identityRequest'
import {
  confirmSignUp as confirmSignUpCall,
  resendSignUpCode as resendSignUpCodeCall,
  signIn as signInCall,
  signUp as signUpCall,
} from './ownSignUp'
import { settings } from './settings'
import { awaitLogin, ignoreStaleAuthResponses, signOut as signOutHere } from './staleAuthResponses'
import { tokenStorage } from './tokenStorage'
import { withTimeout } from './withTimeout'

export type { Provider } from './hostedSignIn'
export { forgetSignIn } from './staleAuthResponses'

/** The client itself would wait for an answer for ever. */
const answered =
  <Input extends unknown[], Result>(ask: (...input: Input) => Promise<Result>) =>
  (...input: Input) =>
    withTimeout({ response: ask(...input) })

// The operations are exported from here only, so that nobody can call one before the client is configured.

// Looked up at each call: with every sign-up the client puts another function in its place.
export const autoSignIn = answered(() => autoSignInCall())
export const confirmSignIn = answered(confirmSignInCall)
export const confirmSignUp = answered(confirmSignUpCall)
export const fetchUserAttributes = answered(fetchUserAttributesCall)
export const resendSignUpCode = answered(resendSignUpCodeCall)
export const resetPassword = answered(resetPasswordCall)
export const sendUserAttributeVerificationCode = answered(sendUserAttributeVerificationCodeCall)
export const signIn = answered(signInCall)
export const signUp = answered(signUpCall)
export const updateUserAttribute = answered(updateUserAttributeCall)

const { identity, services } = settings

// The client warns of every address that isn't the cloud provider's own.
ConsoleLogger.LOG_LEVEL = 'ERROR'
const endpoint = identity.endpoint || undefined

const configureCloudClient = () =>
  Amplify.configure(
    {
      Auth: {
        Cognito: {
          userPoolId: identity.userPoolId,
          userPoolClientId: identity.userPoolClientId,
          userPoolEndpoint: endpoint,
          identityPoolId: identity.identityPoolId,
          identityPoolEndpoint: endpoint,
          allowGuestAccess: true,
          signUpVerificationMethod: 'code',
          loginWith: { username: true, email: true, phone: true },
        },
      },
      API: {
        REST: {
          Wenlow: { endpoint: services.availability },
          WenlowSocialApi: { endpoint: services.social },
          WenlowHotelAPI: { endpoint: services.hotels },
          WenlowFlightsAPI: { endpoint: services.flights },
        },
      },
    },
    // Callers send their own authorisation. A repeated POST could create a circle or a booking twice.
    { API: { REST: { defaultAuthMode: 'none', retryStrategy: { strategy: 'no-retry' } } } },
  )

configureCloudClient()
if (tokenStorage) cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage)
ignoreStaleAuthResponses()
endSessionsOfBefore().catch(error => console.warn('Earlier sign-outs could not be read:', error))

const attributeNames = [
  'email',
  'email_verified',
  'phone_number',
  'phone_number_verified',
  'given_name',
  'family_name',
  'birthdate',
  'picture',
]

const providers: Provider[] = ['Apple', 'Google', 'Facebook']

/** Through whose hosted page somebody came. Who comes by a password has a name of their own. */
const providerOf = (username: string) => providers.find(provider => provider === username)

/**
 * Who is signed in on this device, even while nobody can be reached to renew their session. The attributes are those
 * of the ID token: at hand without a question, but up to an hour old. An expired token tells none, since its session
 * may have ended. Fails where the phone doesn't tell its secrets.
 */
export const getCurrentUser = async () => {
  const { authTokenStore } = cognitoUserPoolsTokenProvider
  // The next question takes a failure for "nobody"; this one doesn't.
  const provider = providerOf(await authTokenStore.getLastAuthUser())
  const tokens = await authTokenStore.loadTokens()
  const { sub: userId, exp = 0, ...claims } = tokens?.idToken?.payload ?? {}
  if (!userId) return null
  if (exp * 1000 < Date.now()) return { userId, provider }
  const known = attributeNames.filter(name => claims[name] !== undefined).map(name => [name, String(claims[name])])
  return { userId, provider, attributes: Object.fromEntries(known) as Partial<Record<string, string>> }
}

// The ID token tells attributes as they were when it was issued, so a change calls for a new one. The old one lasts for
// an hour at most.
const renewAfter = <Input, Result>(change: (input: Input) => Promise<Result>) =>
  answered(async (input: Input) => {
    const result = await change(input)
    void renewSession()
    return result
  })

type Proof = { userAttributeKey: 'email' | 'phone_number'; confirmationCode: string }
type Reset = { username: string; confirmationCode: string; newPassword: string }

const accessToken = async () => (await cognitoUserPoolsTokenProvider.getTokens())?.accessToken.toString()

export const confirmUserAttribute = renewAfter(async ({ userAttributeKey, confirmationCode }: Proof) =>
  postIdentityOnce('VerifyUserAttribute', {
    AccessToken: await accessToken(),
    AttributeName: userAttributeKey,
    Code: confirmationCode,
  }),
)
export const confirmResetPassword = answered(({ username, confirmationCode, newPassword }: Reset) =>
  postIdentityOnce('ConfirmForgotPassword', {
    ClientId: identity.userPoolClientId,
    Username: username,
    ConfirmationCode: confirmationCode,
    Password: newPassword,
  }),
)
export const updatePassword = answered(async (passwords: { oldPassword: string; newPassword: string }) =>
  postIdentityOnce('ChangePassword', {
    AccessToken: await accessToken(),
    PreviousPassword: passwords.oldPassword,
    ProposedPassword: passwords.newPassword,
  }),
)
export const updateUserAttributes = renewAfter(updateUserAttributesCall)

/** The signed-in user's ID token, renewed when needed; nothing when nobody is signed in. */
export const idToken = async () => (await cognitoUserPoolsTokenProvider.getTokens())?.idToken?.toString()

/**
 * For a service that no longer takes the token. Answers whether there is a new one: where the session was ended elsewhere,
 * this signs its person out.
 */
export const renewSession = () =>
  fetchAuthSession({ forceRefresh: true }).then(
    ({ tokens }) => tokens !== undefined,
    () => false,
  )

/** The session token of the temporary credentials that guests get, too. */
export const guestToken = answered(async () => {
  const { credentials } = await fetchAuthSession()
  if (!credentials?.sessionToken) throw new Error('Unable to fetch credentials')
  return credentials.sessionToken
})

type AuthHandler = (event: string) => void

const handlers = new Set<AuthHandler>()

/** The service has ended the session itself: it has run out, or its person has a new password. */
export const SESSION_REFUSED = 'sessionRefused'

const eventOf = ({ event, data }: { event: string; data?: unknown }) => {
  const { error } = (data ?? {}) as { error?: Error }
  return event === 'tokenRefresh_failure' && error?.name === 'NotAuthorizedException' ? SESSION_REFUSED : event
}

/** Reports each sign-in, sign-out and renewal by its name, other tabs' too. Returns the way to stop it. */
export const listenToAuth = (handler: AuthHandler) => {
  const stop = Hub.listen('auth', ({ payload }) => handler(eventOf(payload)), { enableCrossTabEvents: true })
  handlers.add(handler)
  return () => {
    stop()
    handlers.delete(handler)
  }
}

// The client's own channel is closed to others, so the outcome of a hosted sign-in goes to the handlers directly.
const report = (event: string) => handlers.forEach(handler => handler(event))

const asToken = (text: string) => ({ toString: () => text, payload: {} })

/**
 * Signs in on the provider's hosted page, and tells when people come back from there with its consent. The outcome comes
 * as the event "signInWithRedirect" or "signInWithRedirect_failure"; leaving the page reports nothing. Answers whether
 * somebody is in, and fails when the service doesn't answer.
 */
export const signInWithProvider = async (provider: Provider, onReturn: () => void) => {
  let isAwaited = () => true
  const tokens = await hostedSignIn(provider, () => {
    isAwaited = awaitLogin(provider)
    onReturn()
  })
  if (tokens === 'refused') report('signInWithRedirect_failure')
  if (!tokens || tokens === 'refused' || !isAwaited()) return false
  await cognitoUserPoolsTokenProvider.tokenOrchestrator.setTokens({
    tokens: {
      accessToken: asToken(tokens.access_token),
      idToken: asToken(tokens.id_token),
      refreshToken: tokens.refresh_token,
      clockDrift: 0,
      username: provider,
    },
  })
  report('signInWithRedirect')
  return true
}

/** Whoever came through a hosted page leaves through one, and stays signed in when they turn back there. */
export const signOut = async () => {
  const username = await cognitoUserPoolsTokenProvider.authTokenStore.getLastAuthUser()
  if (providerOf(username) && !(await hostedSignOut())) return
  await signOutHere()
}
