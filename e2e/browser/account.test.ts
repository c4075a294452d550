import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page, Request } from 'playwright-core'

import { hold } from './holdRequest'
import { press } from './pageActions'
import { openTestEnvironment, password } from './testEnvironment'

const environment = openTestEnvironment()

// Screens below the current one stay in the page, hidden.
const field = (page: Page, name: string) => page.getByPlaceholder(name, { exact: true }).filter({ visible: true })
const sees = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor()
const isIn = (page: Page) => page.getByRole('tab', { name: 'Home' }).waitFor()
const codeField = (page: Page) => page.getByLabel('Verification code').filter({ visible: true })
const typeCode = (page: Page, code: string) => codeField(page).fill(code)

/** Types the newest code, once the page asks for one. */
const typeSentCode = async (page: Page, to: string) => {
  await codeField(page).waitFor()
  await typeCode(page, await (await environment).codeFor(to))
}

const isCallOf = (operation: string) => (call: Request) =>
  call.headers()['x-amz-target']?.endsWith(`.${operation}`) ?? false

/** The next such request takes effect, but its response is lost. */
const loseAnswer = async (target: string) =>
  (await environment).refuse({ method: 'POST', path: '/identity', target, status: 0, after: true })

const openLogin = async (page: Page) => {
  await press(page, 'Log in')
  await press(page, 'Use phone / email')
}

const requestCode = async (page: Page, phone: string) => {
  await field(page, 'Phone number*').fill(phone)
  await press(page, 'Send Code')
}

const logInByEmail = async (page: Page, email: string, typed = password) => {
  await press(page, 'EMAIL', 'tab')
  await field(page, 'Email*').fill(email)
  await field(page, 'Password*').fill(typed)
  await press(page, 'Log In')
}

/** Logs in on a new page. */
const enter = async (email: string) => {
  const page = await (await environment).open()
  await openLogin(page)
  await logInByEmail(page, email)
  await isIn(page)
  return page
}

const logOut = async (page: Page) => {
  await press(page, 'Menu', 'tab')
  await page.getByText('Logout').click()
}

/** Types one digit only: on a slow machine, further ones would start a new word. */
const chooseYear = async (page: Page) => {
  await page.getByRole('listbox', { name: 'Year' }).press('1')
  await page.getByRole('option', { name: '1900', selected: true }).waitFor()
}

const signUp = async (page: Page, email: string, phone: string, typed = password) => {
  await press(page, 'Sign up')
  await press(page, 'Use phone and email')
  await field(page, 'First name*').fill('Ada')
  await field(page, 'Last name*').fill('Lovelace')
  await press(page, 'Next')
  await chooseYear(page)
  await press(page, 'Next')
  await field(page, 'Phone number*').fill(phone)
  await field(page, 'Email*').fill('planner@example.com')
  await press(page, 'Next')
  await sees(page, 'Duplicate Account')
  await press(page, 'OK')
  await field(page, 'Email*').fill(email)
  await press(page, 'Next')
  await field(page, 'Password*').waitFor()
  await page.waitForTimeout(300)
  assert.equal(await page.getByText('Please enter a value for the password.').count(), 0)
  await field(page, 'Password*').fill(typed)
  await press(page, 'Next')
}

test('takes a new person from the first screen to the tab bar', async () => {
  const env = await environment
  const page = await env.open()
  await signUp(page, 'ada@example.com', '4155550171')
  await sees(page, 'Verify Phone')
  // Submitting again after going back must not fail because the account exists.
  await page.goBack()
  await press(page, 'Next')
  await sees(page, 'Verify Phone')
  await typeCode(page, '000000')
  await sees(page, 'Incorrect code.')
  await loseAnswer('ConfirmSignUp')
  await typeSentCode(page, '+14155550171')
  await sees(page, 'Verify Email')
  const news = { body: 'Come with us!', deeplinkUrl: 'zovuroriz://circles' }
  await env.push({ email: 'ada@example.com', ...news })
  // The link waits until the account is complete.
  await page.getByRole('button', { name: news.body }).press('Enter')
  await loseAnswer('VerifyUserAttribute')
  await typeSentCode(page, 'ada@example.com')
  await sees(page, 'Wenlow Circles are groups of people you want to travel with')
  for (let pages = 0; pages < 3; pages++) await press(page, 'Next')
  await isIn(page)
  await page.reload()
  await isIn(page)
  assert.doesNotMatch(page.url(), /ada|Wenlow-/)
})

test('goes on with a sign-up that was never confirmed', async () => {
  const env = await environment
  const page = await env.open()
  await loseAnswer('SignUp')
  await signUp(page, 'edith@example.com', '4155550172')
  await sees(page, 'Verify Phone')
  await page.reload()
  await openLogin(page)
  await logInByEmail(page, 'edith@example.com')
  await sees(page, 'just sent to your phone')
  // The connection is lost once the code is accepted.
  await page.route('**/identity', route =>
    isCallOf('InitiateAuth')(route.request()) ? route.abort() : route.fallback(),
  )
  await typeSentCode(page, '+14155550172')
  await field(page, 'Email*').waitFor()
  await page.unroute('**/identity')
  await logInByEmail(page, 'edith@example.com')
  await sees(page, 'Verify Email')
  // The e-mail can be verified later; the next start asks again.
  await page.goBack()
  await isIn(page)
  await page.reload()
  await sees(page, 'Verify Email')
  // Until then the address logs in too, also on a device with another unfinished sign-up.
  const other = await env.open()
  await signUp(other, 'joan@example.com', '4155550177')
  await sees(other, 'Verify Phone')
  await other.reload()
  await openLogin(other)
  // Some user pools report an unverified address as unknown.
  const unknown = { method: 'POST', path: '/identity', target: 'InitiateAuth', status: 400 }
  await env.refuse({ ...unknown, body: { __type: 'UserNotFoundException' } })
  await logInByEmail(other, 'edith@example.com', 'Another-2028!')
  await sees(other, 'The email address or password were incorrect.')
  await press(other, 'OK')
  await logInByEmail(other, 'edith@example.com')
  await sees(other, 'Verify Email')
})

test('signs up again after the app was closed at the code, with another password but no other number', async () => {
  const env = await environment
  const page = await env.open()
  await signUp(page, 'hedy@example.com', '4155550174')
  await sees(page, 'Verify Phone')
  await page.reload()
  await signUp(page, 'hedy@example.com', '4155550175', 'Another-2028!')
  await sees(page, 'An account with this email / phone already exists.')
  await page.reload()
  // The service may count the unfinished sign-up as an account.
  await env.refuse({ method: 'POST', path: '/api/wenlow/prod/users/availability', status: 409, times: 2 })
  await signUp(page, 'hedy@example.com', '4155550174', 'Another-2028!')
  await typeSentCode(page, '+14155550174')
  await sees(page, 'first password')
  await press(page, 'OK')
  await requestCode(page, '4155550174')
  await sees(page, 'just sent to your phone number')
  await press(page, 'Back')
  await logInByEmail(page, 'hedy@example.com')
  await sees(page, 'Verify Email')
})

test('goes on with a sign-up at the log-in by phone, until another account has verified the number', async () => {
  const env = await environment
  const page = await env.open()
  await signUp(page, 'mary@example.com', '4155550176')
  await sees(page, 'Verify Phone')
  await page.reload()
  await openLogin(page)
  await requestCode(page, '4155550176')
  await sees(page, 'just sent to your phone.')
  const body = { __type: 'AliasExistsException' }
  await env.refuse({ method: 'POST', path: '/identity', target: 'ConfirmSignUp', status: 400, body })
  await typeSentCode(page, '+14155550176')
  await press(page, 'Ok')
  await press(page, 'Send Code')
  await sees(page, 'Account Not Found')
})

test('logs in by a code that is typed wrong at first', async () => {
  const env = await environment
  const page = await env.open()
  await openLogin(page)
  await requestCode(page, '2125550199')
  await sees(page, 'Account Not Found')
  await press(page, 'OK')
  await requestCode(page, '4155550171')
  await typeCode(page, '00000000')
  await sees(page, 'Incorrect code.')
  await loseAnswer('RespondToAuthChallenge')
  await typeSentCode(page, '+14155550171')
  await sees(page, 'Home')
})

test('sets a new password with the code that was sent, and no other', async () => {
  const env = await environment
  const page = await env.open()
  await openLogin(page)
  await press(page, 'EMAIL', 'tab')
  await page.getByRole('link', { name: 'Forgot Password' }).click()
  await field(page, 'Email*').fill('new@example.com')
  await press(page, 'Next')
  await typeCode(page, '000000')
  await field(page, 'Password').fill('Another-2028!')
  await press(page, 'Change password')
  await sees(page, 'Your code is invalid or expired.')
  await press(page, 'OK')
  await sees(page, 'Your code was invalid or expired.')
  await typeSentCode(page, 'new@example.com')
  await field(page, 'Password').fill('Another-2028!')
  await env.refuse({ method: 'POST', path: '/identity', target: 'ConfirmForgotPassword', status: 500 })
  await press(page, 'Change password')
  await sees(page, 'Something went wrong, please try again.')
  await press(page, 'OK')
  await press(page, 'Change password')
  await logInByEmail(page, 'new@example.com', 'Another-2028!')
  await isIn(page)
})

test('lets people in whose new password was set although no response came', async () => {
  const env = await environment
  const page = await env.open()
  await openLogin(page)
  await press(page, 'EMAIL', 'tab')
  await page.getByRole('link', { name: 'Forgot Password' }).click()
  await field(page, 'Email*').fill('maya@example.com')
  await press(page, 'Next')
  await typeSentCode(page, 'maya@example.com')
  await field(page, 'Password').fill('Another-2028!')
  await loseAnswer('ConfirmForgotPassword')
  await press(page, 'Change password')
  await isIn(page)
})

test('takes a press that lasts while the app takes the start screen’s place', async () => {
  const page = await (await environment).open()
  // Delays the app's own script, which loads after the start screen.
  let startApp = () => {}
  const isPressed = new Promise<void>(resolve => (startApp = resolve))
  await page.route(/\/(?!index|__)[^/]*\.js$/, async route => {
    await isPressed
    await route.continue()
  })
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('button', { name: 'Log in' }).hover()
  await page.mouse.down()
  startApp()
  // The app's start screen is rendered behind the static one.
  await page.getByRole('button', { name: 'Log in' }).nth(1).waitFor()
  await page.waitForTimeout(300)
  await page.mouse.up()
  await press(page, 'Use phone / email')
})

test('asks people who come from another provider for what is missing, and takes them back through it', async () => {
  const env = await environment
  // A link must not bypass the required steps.
  const page = await env.open('/trips')
  // Neither must missing user attributes.
  await page.route('**/identity', route => (isCallOf('GetUser')(route.request()) ? undefined : route.fallback()))
  await press(page, 'Log in')
  const [hosted] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Continue with Google')])
  await hosted.getByText('No birthday and no phone number').click()
  await sees(page, 'User should be above 18')
  await chooseYear(page)
  await press(page, 'Next')
  await sees(page, 'Just one more step')
  // Verifying another account's number would lock its owner out.
  await field(page, 'Phone number*').fill('4155550101')
  await press(page, 'Next')
  await sees(page, 'An account with this phone number already exists.')
  await press(page, 'OK')
  await field(page, 'Phone number*').fill('4155550173')
  await press(page, 'Next')
  await typeSentCode(page, '+14155550173')
  await press(page, 'Skip')
  await isIn(page)
  const [farewell] = await Promise.all([page.context().waitForEvent('page'), logOut(page)])
  await sees(page, 'Sign up')
  assert.equal(farewell.isClosed(), true)
})

test('a cancelled provider sign-in shows no error, and an address that no code can verify no code screen', async () => {
  const page = await (await environment).open()
  await press(page, 'Log in')
  const choose = async (choice: string) => {
    const [hosted] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Continue with Facebook')])
    await Promise.all([hosted.waitForEvent('close'), hosted.getByText(choice).click()])
  }
  // An alert would block the next press.
  await choose('Cancel')
  await choose('The address stays unverified')
  await isIn(page)
  await page.reload()
  await isIn(page)
})

const whoIsIn = (page: Page) =>
  page.evaluate(() => {
    const key = Object.keys(localStorage).find(name => name.endsWith('.LastAuthUser'))
    return key && localStorage.getItem(key)
  })

test('drops the response to an abandoned sign-in', async () => {
  const env = await environment
  const page = await env.open()
  await openLogin(page)
  const held = await hold(page, '**/identity', isCallOf('RespondToAuthChallenge'))
  await logInByEmail(page, 'planner@example.com')
  await held.requested
  assert.equal(await field(page, 'Email*').isEditable(), false)
  await press(page, 'Back')
  await press(page, 'Use phone / email')
  await held.release()
  await page.waitForTimeout(300)
  assert.equal(await whoIsIn(page), undefined)
  await logInByEmail(page, 'traveller@example.com')
  await isIn(page)
})

/** Closes the app and sets the clock forward by two hours, so that the next start has to refresh the session. */
const leaveForHours = async (page: Page) => {
  await page.goto('about:blank')
  await page.clock.setFixedTime(Date.now() + 7_200_000)
}

test('keeps people in while the identity service is gone, and the next person out of the last one’s place', async () => {
  const { address } = await environment
  const page = await enter('planner@example.com')
  await leaveForHours(page)
  const isRenewal = isCallOf('GetTokensFromRefreshToken')
  await page.route('**/identity', route => (isRenewal(route.request()) ? route.abort() : route.fallback()))
  await page.goto(address)
  await isIn(page)

  await logOut(page)
  await sees(page, 'Sign up')
  await page.reload()
  await openLogin(page)
  await logInByEmail(page, 'traveller@example.com')
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor()
})

test('opens a link after signing in again, when the session has expired', async () => {
  const { address } = await environment
  const page = await enter('planner@example.com')
  await leaveForHours(page)
  await page.route('**/identity', async route => {
    if (!isCallOf('GetTokensFromRefreshToken')(route.request())) return route.fallback()
    await page.waitForTimeout(1000)
    await route.fulfill({
      status: 400,
      json: { __type: 'NotAuthorizedException', message: 'Refresh Token has expired' },
    })
  })
  await page.goto(`${address}/trips`)
  await sees(page, 'your log-in has expired')
  await press(page, 'OK')
  await openLogin(page)
  await logInByEmail(page, 'planner@example.com')
  await page.getByRole('tab', { name: 'Trips', selected: true }).waitFor()
})

test('signs people out whose session was ended on another device', async () => {
  const page = await enter('planner@example.com')
  await page.evaluate(async () => {
    const key = Object.keys(localStorage).find(name => name.endsWith('.accessToken')) ?? ''
    await fetch('/identity', {
      method: 'POST',
      headers: { 'x-amz-target': 'AWSCognitoIdentityProviderService.GlobalSignOut' },
      body: JSON.stringify({ AccessToken: localStorage.getItem(key) }),
    })
  })
  await page.reload()
  await sees(page, 'Your password was changed on another device')
})

test('keeps the next person signed in when the last one’s session ends late', async () => {
  const { address } = await environment
  const slow = await enter('planner@example.com')
  await leaveForHours(slow)
  const held = await hold(slow, '**/identity', isCallOf('GetTokensFromRefreshToken'))
  await slow.goto(address)
  await held.requested

  // Opened only now: pages of one context share the clock, and it would have refreshed the session.
  const other = await slow.context().newPage()
  await other.goto(address)
  await isIn(other)
  await logOut(other)
  await openLogin(other)
  await logInByEmail(other, 'traveller@example.com')
  await isIn(other)
  const traveller = await whoIsIn(other)
  await held.release()
  await slow.waitForTimeout(500)
  assert.equal(await whoIsIn(other), traveller)
  await other.reload()
  await isIn(other)
  await isIn(slow)
})
