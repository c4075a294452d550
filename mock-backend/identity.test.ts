import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import AsyncStorage from '@react-native-async-storage/async-storage'
import { fetchAuthSession } from 'aws-amplify/auth'
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito'
import * as keychain from 'expo-secure-store'

import type * as EndedSessions from '@/platform/endedSessions'
import type * as Identity from '@/platform/identity'
import type * as ChangePassword from '@/screens/menu/changePassword'

import { samplePeople } from './samplePeople'
import { startServer } from './server'
import { readCollections } from './storage'

// It opens a browser window.
jest.mock('@/platform/hostedSignIn', () => ({}))
jest.mock('@/platform/alert', () => ({}))

const password = 'Wenlow-2027!'
const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
let server: Awaited<ReturnType<typeof startServer>>
let identity: typeof Identity

const latestCode = async (to: string): Promise<string> => {
  const response = await fetch(`${server.url}/dev/outbox?to=${encodeURIComponent(to)}`)
  return ((await response.json()) as { code: string }[])[0]!.code
}

const wrong = (code: string) => code.replace(/.$/, last => String((Number(last) + 1) % 10))

const post = async (path: string, headers: Record<string, string>, body: string) =>
  (await fetch(server.url + path, { method: 'POST', headers, body })).status

/** Whether the session of a token is still valid. */
const isAlive = async (token = '') => {
  const response = await fetch(`${server.url}/dev/pushes`, { headers: { authorization: `Bearer ${token}` } })
  await response.body?.cancel()
  return response.ok
}

/** A raw request, as an attacker could send it. */
const callIdentity = (operation: string, body: string) => post('/identity', { 'x-amz-target': operation }, body)

const availability = async (token: string, Email: string, Phone = '') => {
  const response = await fetch(`${server.url}/api/wenlow/prod/users/availability`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}` },
    body: JSON.stringify({ Email, Phone }),
  })
  return response.status
}

// The client sets a timer of three minutes for each sign-up.
const { setTimeout: startTimer } = global
jest.spyOn(global, 'setTimeout').mockImplementation((...timer) => startTimer(...timer).unref())

beforeAll(async () => {
  server = await startServer({ port: 0, dataFile: join(folder, 'data.json') })
  process.env.EXPO_PUBLIC_ORIGIN = server.url
  identity = jest.requireActual<typeof Identity>('@/platform/identity')
})

afterEach(() => identity.signOut())

afterAll(async () => {
  await server.close()
  rmSync(folder, { recursive: true })
})

test('signs in by password with e-mail address, phone number or user name', async () => {
  for (const username of ['planner@example.com', 'PLANNER@example.com', '+14155550101']) {
    await expect(identity.signIn({ username, password })).resolves.toMatchObject({ isSignedIn: true })
    await expect(identity.fetchUserAttributes()).resolves.toMatchObject({ given_name: 'Paula' })
    await identity.signOut()
  }
  // The client retries after a lost response.
  const lost = { method: 'POST', path: '/identity', target: 'RespondToAuthChallenge', status: 500, after: true }
  await post('/dev/refuse', {}, JSON.stringify(lost))
  await expect(identity.signIn({ username: 'planner@example.com', password })).resolves.toMatchObject({
    isSignedIn: true,
  })
  await identity.signOut()
  const refused = identity.signIn({ username: 'planner@example.com', password: 'Wenlow-2028!' })
  await expect(refused).rejects.toMatchObject({ name: 'NotAuthorizedException' })
})

test('signs in by SMS code after a wrong one, and rejects unknown numbers', async () => {
  const options = { authFlowType: 'USER_AUTH', preferredChallenge: 'SMS_OTP' } as const
  const { nextStep } = await identity.signIn({ username: '+14155550102', options })
  expect(nextStep.signInStep).toBe('CONFIRM_SIGN_IN_WITH_SMS_CODE')
  const code = await latestCode('+14155550102')
  expect(code).toHaveLength(8)
  await expect(identity.confirmSignIn({ challengeResponse: wrong(code) })).rejects.toMatchObject({
    name: 'CodeMismatchException',
  })
  await expect(identity.confirmSignIn({ challengeResponse: code })).resolves.toMatchObject({ isSignedIn: true })
  await identity.signOut()

  const stranger = await identity.signIn({ username: '+14155559999', options })
  expect(stranger.nextStep.signInStep).not.toBe('CONFIRM_SIGN_IN_WITH_SMS_CODE')
})

test('accepts the latest requested code, even if an earlier response arrives last', async () => {
  const options = { authFlowType: 'USER_AUTH', preferredChallenge: 'SMS_OTP' } as const
  const slow = { method: 'POST', path: '/identity', target: 'InitiateAuth', delayMs: 500 }
  await post('/dev/refuse', {}, JSON.stringify(slow))
  const mistyped = identity.signIn({ username: '+14155550111', options })
  await new Promise(setImmediate)
  // A sign-in that the user has left sends no code.
  const unsent = identity.signIn({ username: '+14155550112', options })
  await Promise.all([
    expect(unsent).rejects.toMatchObject({ name: 'StaleAuthResponse' }),
    identity.signIn({ username: '+14155550102', options }),
  ])
  await mistyped
  const challengeResponse = await latestCode('+14155550102')
  await expect(identity.confirmSignIn({ challengeResponse })).resolves.toMatchObject({ isSignedIn: true })
})

test('a refusal of a sign-in that the user has left counts as stale', async () => {
  const refused = identity.signIn({ username: 'planner@example.com', password: 'Wenlow-2028!' })
  identity.forgetSignIn()
  await expect(refused).rejects.toMatchObject({ name: 'StaleAuthResponse' })
})

test('a sign-out interrupted by closing the app is repeated at the next start', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const token = await identity.idToken()
  await post(
    '/dev/refuse',
    {},
    JSON.stringify({ method: 'POST', path: '/identity', target: 'RevokeToken', status: 500 }),
  )
  await identity.signOut()
  expect(await isAlive(token)).toBe(true)
  await jest.requireActual<typeof EndedSessions>('@/platform/endedSessions').endEarlierSessions()
  expect(await isAlive(token)).toBe(false)
})

test('signs up, confirms and verifies the e-mail address', async () => {
  const guest = await identity.guestToken()
  expect(await availability(guest, 'ada@example.com', '+14155550190')).toBe(200)
  expect(await availability(guest, 'planner@example.com')).toBe(409)
  expect(await availability('made-up', 'ada@example.com')).toBe(401)

  const username = '1ee2a4f6-7a43-5f3c-9a0e-2f4d3f4f8b11'
  const signUp = (word: string) =>
    identity.signUp({
      username,
      password: word,
      options: {
        autoSignIn: true,
        userAttributes: {
          email: 'ada@example.com',
          phone_number: '+14155550190',
          given_name: 'Ada',
          family_name: 'Long',
          birthdate: '1990-01-31',
        },
      },
    })
  await expect(signUp('my-ada-2027!')).rejects.toMatchObject({ name: 'InvalidPasswordException' })
  expect((await signUp(password)).nextStep.signUpStep).toBe('CONFIRM_SIGN_UP')

  const first = await latestCode('+14155550190')
  await identity.resendSignUpCode({ username })
  const second = await latestCode('+14155550190')
  if (first !== second) {
    await expect(identity.confirmSignUp({ username, confirmationCode: first })).rejects.toMatchObject({
      name: 'CodeMismatchException',
    })
  }
  const confirmed = await identity.confirmSignUp({ username, confirmationCode: second })
  expect(confirmed.nextStep.signUpStep).toBe('COMPLETE_AUTO_SIGN_IN')
  await expect(identity.autoSignIn()).resolves.toMatchObject({ isSignedIn: true })
  await expect(identity.fetchUserAttributes()).resolves.toMatchObject({ email_verified: 'false' })

  await identity.sendUserAttributeVerificationCode({ userAttributeKey: 'email' })
  const confirmationCode = await latestCode('ada@example.com')
  await identity.confirmUserAttribute({ userAttributeKey: 'email', confirmationCode })
  await expect(identity.fetchUserAttributes()).resolves.toMatchObject({ email_verified: 'true' })

  // A new address replaces the old one after its verification.
  await identity.updateUserAttribute({ userAttribute: { attributeKey: 'email', value: 'ada@example.org' } })
  await expect(identity.fetchUserAttributes()).resolves.toMatchObject({ email: 'ada@example.com' })
  await identity.confirmUserAttribute({
    userAttributeKey: 'email',
    confirmationCode: await latestCode('ada@example.org'),
  })
  await expect(identity.fetchUserAttributes()).resolves.toMatchObject({ email: 'ada@example.org' })
})

test('resets a forgotten password, which ends the sign-ins made with the old one', async () => {
  const username = 'traveller@example.com'
  await identity.signIn({ username, password })
  const oldToken = await identity.idToken()
  const { nextStep } = await identity.resetPassword({ username })
  expect(nextStep.codeDeliveryDetails.destination).toBe('t***@e***')
  const confirmationCode = await latestCode(username)
  await identity.confirmResetPassword({ username, confirmationCode, newPassword: 'Another-2027!' })
  await expect(
    identity.confirmResetPassword({ username, confirmationCode, newPassword: 'Third-2027!' }),
  ).rejects.toMatchObject({ name: 'ExpiredCodeException' })

  expect(await isAlive(oldToken)).toBe(false)
  await identity.signOut()
  await identity.signIn({ username, password: 'Another-2027!' })
  await identity.updatePassword({ oldPassword: 'Another-2027!', newPassword: password })
})

test('renews tokens until the sign-out, and limits the attempts for a code', async () => {
  await identity.signIn({ username: 'maya@example.com', password })
  const before = await identity.idToken()
  await new Promise(resolve => setTimeout(resolve, 1100))
  await fetchAuthSession({ forceRefresh: true })
  const after = await identity.idToken()
  expect(after).not.toBe(before)
  await identity.signOut()
  expect(await isAlive(after)).toBe(false)

  await identity.resetPassword({ username: 'maya@example.com' })
  const code = await latestCode('maya@example.com')
  const attempt = (confirmationCode: string) =>
    identity.confirmResetPassword({ username: 'maya@example.com', confirmationCode, newPassword: password })
  for (let i = 0; i < 5; i++)
    await expect(attempt(wrong(code))).rejects.toMatchObject({ name: 'CodeMismatchException' })
  await expect(attempt(code)).rejects.toMatchObject({ name: 'TooManyFailedAttemptsException' })
  // A new code would allow five more tries.
  await expect(identity.resetPassword({ username: 'maya@example.com' })).rejects.toMatchObject({
    name: 'LimitExceededException',
  })
})

/** The next renewal replaces the refresh token. Its response arrives after `isReleased`. */
const replaceRefreshToken = (isReleased?: Promise<void>) => {
  const { fetch: send } = global
  return jest.spyOn(global, 'fetch').mockImplementationOnce(async (...call) => {
    const { AuthenticationResult } = await (await send(...call)).json()
    await isReleased
    return Response.json({ AuthenticationResult: { ...AuthenticationResult, RefreshToken: 'replaced' } })
  })
}

const refreshToken = async () => (await cognitoUserPoolsTokenProvider.authTokenStore.loadTokens())?.refreshToken

/** Calls an operation during the next write to the secure store, early enough to overtake that write. */
const duringNextWrite = <Result>(operation: () => Promise<Result>) => {
  const { setItemAsync: write } = keychain
  return new Promise<Result>((resolve, reject) => {
    jest.spyOn(keychain, 'setItemAsync').mockImplementationOnce(async (...entry) => {
      operation().then(resolve, reject)
      await new Promise(written => setTimeout(written, 200))
      return write(...entry)
    })
  })
}

/** Starts a renewal that replaces the refresh token, and resolves when its time limit is over. */
const startOverdueRenewal = async () => {
  let release = () => {}
  const held = replaceRefreshToken(new Promise<void>(resolve => (release = resolve)))
  // The renewal's time limit is the first timer.
  const isOverdue = new Promise<void>(resolve =>
    jest.mocked(setTimeout).mockImplementationOnce(run => startTimer(() => resolve(run()))),
  )
  const isRenewed = identity.renewSession()
  await isOverdue
  held.mockRestore()
  return { isRenewed, release }
}

test('a token renewal without a response doesn’t hold up the next one, and its late response still counts', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const { isRenewed, release } = await startOverdueRenewal()
  await expect(identity.renewSession()).resolves.toBe(true)
  release()
  await expect(isRenewed).resolves.toBe(true)
  await expect(refreshToken()).resolves.toBe('replaced')
})

test('a renewal refused while a late response to an earlier one is being stored doesn’t end the session', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const { isRenewed, release } = await startOverdueRenewal()
  const events: string[] = []
  const stop = identity.listenToAuth(event => events.push(event))
  const refused = { method: 'POST', path: '/identity', target: 'GetTokensFromRefreshToken', status: 400 }
  await post('/dev/refuse', {}, JSON.stringify({ ...refused, body: { __type: 'NotAuthorizedException' } }))
  const next = duringNextWrite(identity.renewSession)
  release()
  await isRenewed
  await next
  stop()
  expect(events).toContain('tokenRefresh_failure')
  expect(events).not.toContain(identity.SESSION_REFUSED)
  await expect(refreshToken()).resolves.toBe('replaced')
})

test('new tokens are kept although the secure store refuses them once', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const sent = replaceRefreshToken()
  jest.spyOn(keychain, 'setItemAsync').mockRejectedValueOnce(new Error('Refused'))
  await identity.renewSession()
  sent.mockRestore()
  await expect(refreshToken()).resolves.toBe('replaced')
})

test('a request that has read a refresh token before its replacement gets the new tokens', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const { authTokenStore, tokenOrchestrator } = cognitoUserPoolsTokenProvider
  const tokens = (await authTokenStore.loadTokens())!
  const sent = replaceRefreshToken()
  await identity.renewSession()
  const renewed = tokenOrchestrator.getTokenRefresher()({ tokens, username: tokens.username })
  await expect(renewed).resolves.toMatchObject({ refreshToken: 'replaced' })
  sent.mockRestore()
})

test('requests that wait for the same renewal store its tokens once, since a phone’s secure store is slow', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const written = jest.spyOn(keychain, 'setItemAsync').mockClear()
  await Promise.all([identity.renewSession(), identity.renewSession(), identity.renewSession()])
  expect(written.mock.calls.filter(([key]) => key.endsWith('.refreshToken'))).toHaveLength(1)
})

test('a sign-out while renewed tokens are being stored ends the session', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const signedOut = duringNextWrite(identity.signOut)
  await identity.renewSession()
  await signedOut
  await expect(cognitoUserPoolsTokenProvider.authTokenStore.loadTokens()).resolves.toBeNull()
})

test.each(['NotAuthorizedException', 'UserNotFoundException', 'PasswordResetRequiredException'])(
  'reports a session that the service ended with %s, and the next user gets credentials of their own',
  async __type => {
    const events: string[] = []
    const stop = identity.listenToAuth(event => events.push(event))
    await identity.signIn({ username: 'planner@example.com', password })
    await fetchAuthSession()
    const ended = { method: 'POST', path: '/identity', target: 'GetTokensFromRefreshToken', status: 400 }
    await post('/dev/refuse', {}, JSON.stringify({ ...ended, body: { __type } }))
    await cognitoUserPoolsTokenProvider.getTokens({ forceRefresh: true }).catch(() => null)
    expect(events).toContain(identity.SESSION_REFUSED)
    stop()

    await identity.signIn({ username: 'liam@example.com', password })
    const change = identity.updateUserAttributes({ userAttributes: { birthdate: '1990-03-07' } })
    await expect(change).resolves.toMatchObject({ birthdate: { isUpdated: true } })
  },
)

test('credentials that arrive after the sign-out are not used for the next user', async () => {
  const { fetch: send } = global
  let release = () => {}
  const signedOut = new Promise<void>(resolve => (release = resolve))
  const late = jest.spyOn(global, 'fetch').mockImplementation(async (...call) => {
    const response = await send(...call)
    if (JSON.stringify(call[1]?.headers).includes('GetCredentialsForIdentity')) await signedOut
    return response
  })
  await identity.signIn({ username: 'planner@example.com', password })
  const session = fetchAuthSession()
  await new Promise(resolve => setTimeout(resolve, 200))
  await identity.signOut()
  release()
  await session
  late.mockRestore()
  await identity.signIn({ username: 'liam@example.com', password })
  const change = identity.updateUserAttributes({ userAttributes: { birthdate: '1990-03-07' } })
  await expect(change).resolves.toMatchObject({ birthdate: { isUpdated: true } })
})

test('the session of a deleted app, which the keychain keeps, ends at the first start after the next installation', async () => {
  await expect(identity.getCurrentUser()).resolves.toBeNull()
  await identity.signIn({ username: 'planner@example.com', password })
  await expect(identity.getCurrentUser()).resolves.toMatchObject({ userId: samplePeople.planner.userId })
  await AsyncStorage.clear()
  jest.spyOn(keychain, 'deleteItemAsync').mockRejectedValueOnce(new Error('Refused'))
  await expect(identity.getCurrentUser()).rejects.toThrow('Refused')
  await expect(identity.getCurrentUser()).resolves.toBeNull()
  await identity.signIn({ username: 'liam@example.com', password })
  await expect(identity.getCurrentUser()).resolves.toMatchObject({ userId: samplePeople.liam.userId })
})

test('a full storage at the first start doesn’t end later sessions', async () => {
  await AsyncStorage.clear()
  const store = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('Full'))
  await expect(identity.getCurrentUser()).resolves.toBeNull()
  await identity.signIn({ username: 'liam@example.com', password })
  await expect(identity.getCurrentUser()).resolves.toMatchObject({ userId: samplePeople.liam.userId })
  store.mockRestore()
})

test('an unconfirmed account is known by its user name only, and an address belongs to its first confirmed account', async () => {
  const signUp = (username: string) =>
    identity.signUp({ username, password, options: { userAttributes: { phone_number: '+14155550191' } } })
  const signInStep = async (username: string) => (await identity.signIn({ username, password })).nextStep.signInStep
  await signUp('first')
  await expect(signUp('first')).rejects.toMatchObject({ name: 'UsernameExistsException' })
  await expect(signInStep('+14155550191')).rejects.toMatchObject({ name: 'NotAuthorizedException' })
  await expect(signInStep('first')).resolves.toBe('CONFIRM_SIGN_UP')

  const firstCode = await latestCode('+14155550191')
  await signUp('second')
  await identity.confirmSignUp({ username: 'second', confirmationCode: await latestCode('+14155550191') })
  await expect(signInStep('+14155550191')).resolves.toBe('DONE')
  await expect(identity.confirmSignUp({ username: 'first', confirmationCode: firstCode })).rejects.toMatchObject({
    name: 'AliasExistsException',
  })
})

test('a changed password ends the sessions and push notifications of other devices', async () => {
  const username = 'liam@example.com'
  const register = async (deviceId: string) => {
    await identity.signIn({ username, password })
    const token = await identity.idToken()
    const body = JSON.stringify({ deviceId, deviceToken: 'abc', deviceType: 'ios' })
    await post('/api/social/v1/device', { authorization: `Bearer ${token}` }, body)
    return token
  }
  const devices = () => Object.keys(readCollections(join(folder, 'data.json')).devices ?? {})

  const tablet = await register('tablet')
  // Clears the tokens without revoking the session.
  await cognitoUserPoolsTokenProvider.tokenOrchestrator.clearTokens()
  const phone = await register('phone')
  expect(devices()).toEqual(['tablet', 'phone'])
  await identity.updatePassword({ oldPassword: password, newPassword: 'Another-2027!' })
  expect([await isAlive(tablet), await isAlive(phone)]).toEqual([false, true])
  expect(devices()).toEqual(['phone'])
  await identity.signOut()
  expect(devices()).toEqual([])
})

test('a password change with a lost response is recognised, and a rejected one reported', async () => {
  const { createPasswordChange } = jest.requireActual<typeof ChangePassword>('@/screens/menu/changePassword')
  const changePassword = createPasswordChange()
  const fetched = jest.spyOn(global, 'fetch')
  const changes = () =>
    fetched.mock.calls.filter(([, call]) => JSON.stringify(call?.headers).includes('ChangePassword')).length
  await identity.signIn({ username: 'maya@example.com', password })
  // Entering the current password as the new one must not count as a change.
  await expect(changePassword('Another-2027!', password)).rejects.toThrow('Incorrect username or password.')
  expect(changes()).toBe(1)
  fetched.mockResolvedValueOnce(new Response('<html>A proxy’s log-in</html>'))
  await expect(changePassword(password, 'Another-2027!')).rejects.toThrow()

  const lost = { method: 'POST', path: '/identity', target: 'ChangePassword', status: 500 }
  await post('/dev/refuse', {}, JSON.stringify({ ...lost, after: true }))
  await changePassword(password, 'Another-2027!')
  await post('/dev/refuse', {}, JSON.stringify(lost))
  await expect(changePassword('Another-2027!', password)).rejects.toThrow()
  await changePassword('Another-2027!', password)

  // After two lost responses the outcome is unknown, but a wrong current password is still rejected.
  for (const after of [true, false]) await post('/dev/refuse', {}, JSON.stringify({ ...lost, after }))
  await expect(changePassword(password, 'Another-2027!')).rejects.toThrow()
  await expect(changePassword('Wrong-2027!', 'Third-2027!')).rejects.toThrow('Incorrect username or password.')
  // The first attempt worked, so its repetition succeeds although the current password is another one by now.
  await changePassword(password, 'Another-2027!')
  await changePassword('Another-2027!', password)
})

test('personal data isn’t cached by browsers', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const headers = { authorization: `Bearer ${await identity.idToken()}` }
  for (const path of ['/api/trips/v1/trips', '/api/bookings/v1/booking', '/api/social/v1/none']) {
    const reply = await fetch(server.url + path, { headers })
    await reply.body?.cancel()
    expect(Object.fromEntries(reply.headers)).toMatchObject({
      'cache-control': 'no-store',
      'x-content-type-options': 'nosniff',
      'referrer-policy': 'strict-origin-when-cross-origin',
    })
  }
})

test('long responses are compressed if the client accepts it', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const authorization = `Bearer ${await identity.idToken()}`
  const load = async (path: string, accepted: string) => {
    const reply = await fetch(`${server.url}/api/${path}`, { headers: { authorization, 'accept-encoding': accepted } })
    return { encoding: reply.headers.get('content-encoding'), text: await reply.text() }
  }
  const plain = await load('trips/v1/trips', 'identity')
  expect(plain.encoding).toBeNull()
  expect(await load('trips/v1/trips', 'gzip, deflate')).toEqual({ ...plain, encoding: 'gzip' })
})

test('rejects malformed requests', async () => {
  const texts = [
    'null',
    '5',
    '[]',
    '{',
    '{"Logins":5}',
    '{"Logins":{"pool":5}}',
    '{"Username":null}',
    '['.repeat(20_000),
  ]
  for (const operation of ['Service.GetCredentialsForIdentity', 'ProviderService.SignUp', 'ProviderService.GetUser']) {
    const responses = await Promise.all(texts.map(text => callIdentity(`AWSCognitoIdentity${operation}`, text)))
    expect(responses).toEqual(texts.map(() => 400))
  }
})

test('rejects broken forms and bodies that are too deep or too large', async () => {
  await identity.signIn({ username: 'planner@example.com', password })
  const headers = { authorization: `Bearer ${await identity.idToken()}`, 'content-type': 'multipart/form-data' }
  expect(await post('/identity/oauth2/token', headers, 'code')).toBe(400)
  const deep = `{"entityJson":${'['.repeat(5000)}${']'.repeat(5000)}}`
  expect(await post('/api/trips/v1/trips/tripList', headers, deep)).toBe(400)
  expect(await post('/api/trips/v1/trips/tripList', headers, `"${'x'.repeat(600_000)}"`)).toBe(413)
})
