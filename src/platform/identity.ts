import { Amplify } from 'aws-amplify'
import {
  autoSignIn as autoSignInCall,
  confirmSignIn as confirmSignInCall,
  confirmSignUp as confirmSignUpCall,
  fetchAuthSession,
  fetchUserAttributes as fetchUserAttributesCall,
  resendSignUpCode as resendSignUpCodeCall,
  resetPassword as resetPasswordCall,
  sendUserAttributeVerificationCode as sendUserAttributeVerificationCodeCall,
  updateUserAttribute as updateUserAttributeCall,
  updateUserAttributes as updateUserAttributesCall,
} from 'aws-amplify/auth'
import { cognitoCredentialsProvider, cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'
import { ConsoleLogger, Hub } from 'aws-amplify/utils'

import { endEarlierSessions } from './endedSessions'
import { hostedSignIn, hostedSignOut, type Provider } from './hostedSignIn'
import { postIdentityOnce } from './identityRequest'
import { signIn as signInCall, signUp as signUpCall } from './ownSignUp'
import { settings } from './settings'
import { awaitLogin, ignoreStaleAuthResponses, signOut as signOutHere } from './staleAuthResponses'
import { clearAfterInstallation, tokenStorage } from './tokenStorage'
import { withTimeout } from './withTimeout'

export type { Provider } from './hostedSignIn'
export { forgetSignIn } from './staleAuthResponses'

/** The client itself has no timeout. */
const timeLimited =
  <Input extends unknown[], Result>(call: (...input: Input) => Promise<Result>) =>
  (...input: Input) =>
    withTimeout({ response: call(...input) })

// All operations are exported from here, so that the client is configured before the first call.

// The client replaces this function with every sign-up, so it is looked up at each call.
export const autoSignIn = timeLimited(() => autoSignInCall())
export const confirmSignIn = timeLimited(confirmSignInCall)
export const confirmSignUp = timeLimited(confirmSignUpCall)
export const fetchUserAttributes = timeLimited(fetchUserAttributesCall)
export const resendSignUpCode = timeLimited(resendSignUpCodeCall)
export const resetPassword = timeLimited(resetPasswordCall)
export const sendUserAttributeVerificationCode = timeLimited(sendUserAttributeVerificationCodeCall)
export const signIn = timeLimited(signInCall)
export const signUp = timeLimited(signUpCall)
export const updateUserAttribute = timeLimited(updateUserAttributeCall)

const { identity } = settings

// The client warns about every endpoint that isn't the provider's own.
ConsoleLogger.LOG_LEVEL = 'ERROR'
const endpoint = identity.endpoint || undefined

const configureCloudClient = () =>
  Amplify.configure({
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
    Storage: { S3: { bucket: settings.photoBucket, region: identity.region } },
  })

configureCloudClient()
if (tokenStorage) cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage)
ignoreStaleAuthResponses()
endEarlierSessions().catch(error => console.warn('Earlier sign-outs could not be read:', error))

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

/** Social sign-ins have the provider's name as user name. */
const providerOf = (username: string) => providers.find(provider => provider === username)

/**
 * Reads the user from the stored tokens, so it works offline. The attributes come from the ID token and can be up to an
 * hour old; an expired token yields none, since the session may have been revoked. Rejects when the secure store can't
 * be read. `provider` is set after a social sign-in.
 */
export const getCurrentUser = async () => {
  const { authTokenStore, tokenOrchestrator } = cognitoUserPoolsTokenProvider
  await clearAfterInstallation(() => tokenOrchestrator.clearTokens())
  // Unlike `loadTokens`, this rejects when the secure storage can't be read.
  const provider = providerOf(await authTokenStore.getLastAuthUser())
  const tokens = await authTokenStore.loadTokens()
  const { sub: userId, exp = 0, ...claims } = tokens?.idToken?.payload ?? {}
  if (!userId) return null
  if (exp * 1000 < Date.now()) return { userId, provider }
  const known = attributeNames.filter(name => claims[name] !== undefined).map(name => [name, String(claims[name])])
  return { userId, provider, attributes: Object.fromEntries(known) as Partial<Record<string, string>> }
}

// An ID token keeps the attributes as of its issue, for up to an hour, so a change of attributes renews it.
const renewAfter = <Input, Result>(change: (input: Input) => Promise<Result>) =>
  timeLimited(async (input: Input) => {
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
export const confirmResetPassword = timeLimited(({ username, confirmationCode, newPassword }: Reset) =>
  postIdentityOnce('ConfirmForgotPassword', {
    ClientId: identity.userPoolClientId,
    Username: username,
    ConfirmationCode: confirmationCode,
    Password: newPassword,
  }),
)
export const updatePassword = timeLimited(async (passwords: { oldPassword: string; newPassword: string }) =>
  postIdentityOnce('ChangePassword', {
    AccessToken: await accessToken(),
    PreviousPassword: passwords.oldPassword,
    ProposedPassword: passwords.newPassword,
  }),
)
export const updateUserAttributes = renewAfter(updateUserAttributesCall)

/** Refreshes an expired token. Undefined when signed out. */
export const idToken = async () => (await cognitoUserPoolsTokenProvider.getTokens())?.idToken?.toString()

/**
 * For a service that refuses the token. Resolves with whether there is a new one; a revoked session signs the user out.
 */
export const renewSession = () =>
  fetchAuthSession({ forceRefresh: true }).then(
    ({ tokens }) => tokens !== undefined,
    () => false,
  )

/** Session token of the temporary credentials, which guests have too. */
export const guestToken = timeLimited(async () => {
  const { credentials } = await fetchAuthSession()
  if (!credentials?.sessionToken) throw new Error('Unable to fetch credentials')
  return credentials.sessionToken
})

type AuthHandler = (event: string) => void

const handlers = new Set<AuthHandler>()

/** The service has ended the session: it expired, the password was changed elsewhere, or the account was deleted. */
export const SESSION_REFUSED = 'sessionRefused'

/** Errors of a token refresh after which the client clears the session. */
const endingErrors = [
  'NotAuthorizedException',
  'TokenRevokedException',
  'UserNotFoundException',
  'PasswordResetRequiredException',
  'UserNotConfirmedException',
  'RefreshTokenReuseException',
]

const eventOf = ({ event, data }: { event: string; data?: unknown }) => {
  const { error } = (data ?? {}) as { error?: Error }
  return event === 'tokenRefresh_failure' && endingErrors.includes(error?.name ?? '') ? SESSION_REFUSED : event
}

/** Reports sign-in, sign-out and token refresh, also of other tabs. Returns an unsubscribe function. */
export const listenToAuth = (handler: AuthHandler) => {
  const stop = Hub.listen('auth', ({ payload }) => handler(eventOf(payload)), { enableCrossTabEvents: true })
  handlers.add(handler)
  return () => {
    stop()
    handlers.delete(handler)
  }
}

// The client can still hold an earlier user's credentials, also from a response after the sign-out. The service refuses
// them together with the next user's tokens.
listenToAuth(event => {
  if (event === 'signedIn' || event === 'signInWithRedirect') {
    void cognitoCredentialsProvider.clearCredentialsAndIdentityId()
  }
})

// The client's event channel rejects foreign events, so the outcome of a hosted sign-in goes to the handlers directly.
const report = (event: string) => handlers.forEach(handler => handler(event))

const asToken = (text: string) => ({ toString: () => text, payload: {} })

/**
 * Signs in on the provider's hosted page. `onReturn` runs when the page has redirected with the user's consent. The
 * outcome is also reported as the event "signInWithRedirect" or "signInWithRedirect_failure"; closing the page reports
 * nothing. Resolves with whether the user is signed in.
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

/** A user who signed in on a hosted page also signs out there, and stays signed in when they cancel it. */
export const signOut = async () => {
  const username = await cognitoUserPoolsTokenProvider.authTokenStore.getLastAuthUser()
  if (providerOf(username) && !(await hostedSignOut())) return
  await signOutHere()
}
