import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { press } from './pageActions'
import { openTestEnvironment, password } from './testEnvironment'

const openLogin = async (page: Page) => {
  await page.getByText('Log in').click()
  await page.getByText('Use phone / email').click()
}

const logInByEmail = async (page: Page, email: string, typed = password) => {
  await openLogin(page)
  await page.getByText('EMAIL', { exact: true }).click()
  await page.getByPlaceholder('Email*').fill(email)
  await page.getByPlaceholder('Password*').fill(typed)
  await press(page, 'Log In')
}

const seesTabBar = async (page: Page) => {
  for (const label of ['Home', 'Themes', 'Circles', 'Trips', 'Alerts', 'Menu'])
    await page.getByRole('tab', { name: label }).waitFor()
}

const environment = openTestEnvironment()

test('signs in by password, stays signed in after a reload', async () => {
  const env = await environment
  const page = await env.open()
  await logInByEmail(page, 'planner@example.com')
  await seesTabBar(page)
  await page.reload()
  await seesTabBar(page)
  assert.equal(await page.getByText('Sign up').count(), 0)
})

test('says that a password is wrong and keeps what was typed', async () => {
  const env = await environment
  const page = await env.open()
  await logInByEmail(page, 'planner@example.com', 'Not-mine-2027!')
  await page.getByText('Incorrect email/password').waitFor()
  await press(page, 'OK')
  assert.equal(await page.getByPlaceholder('Email*').inputValue(), 'planner@example.com')
  const message = 'Password attempts exceeded'
  const body = { __type: 'NotAuthorizedException', message }
  await env.refuse({ method: 'POST', path: '/identity', target: 'InitiateAuth', status: 400, body })
  await press(page, 'Log In')
  await page.getByText(message).waitFor()
})

test('leads to a new password after an administrator’s reset', async () => {
  const env = await environment
  const page = await env.open()
  const body = { __type: 'PasswordResetRequiredException' }
  await env.refuse({ method: 'POST', path: '/identity', target: 'InitiateAuth', status: 400, body })
  await logInByEmail(page, 'planner@example.com')
  await press(page, 'Forgot Password')
  await page.getByText("We'll email you a code to reset your password.").waitFor()
})

test('opens the link that brought a signed-out person, and Back leads on a phone’s way', async () => {
  const env = await environment
  const page = await env.open('/trips')
  await logInByEmail(page, 'traveller@example.com')
  await page.getByRole('tab', { name: 'Trips', selected: true }).waitFor()
  assert.equal(new URL(page.url()).pathname, '/trips')
  // The history entry is added after the screen is visible.
  await page.waitForFunction(() => (history.state as { depth: number }).depth > 0)
  // The invitation opens by itself, and Back closes it before it leaves the tab.
  const invitation = page.getByRole('dialog').filter({ hasText: 'Your suitcase is calling!' })
  await invitation.waitFor()
  await page.goBack()
  await invitation.waitFor({ state: 'detached' })
  assert.equal(new URL(page.url()).pathname, '/trips')
  await page.goBack()
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor()
  await page.goForward()
  await page.waitForURL('**/home')
  // Typed values must not get into the address or the history.
  assert.doesNotMatch(page.url(), /traveller|Wenlow-/)
})

test('shows a phone-sized app in a wide window', async () => {
  const env = await environment
  const page = await env.open('/', { viewport: { width: 1280, height: 900 } })
  // The static start screen is replaced when the app has loaded.
  await press(page, 'Log in')
  const way = page.getByRole('button', { name: 'Use phone / email' })
  await way.click({ trial: true })
  const button = await way.boundingBox()
  assert.ok(button && button.width < 390 && button.x > 445 && button.x + button.width < 835)
})

test('hears pushes without telling the token in an address', async () => {
  const env = await environment
  const page = await env.open()
  const addresses: string[] = []
  page.on('request', request => addresses.push(request.url()))
  const connected = page.waitForResponse(/pushes/)
  await logInByEmail(page, 'planner@example.com')
  await seesTabBar(page)
  await connected
  await env.push({ email: 'planner@example.com', body: 'Liam is going on your trip.' })
  await page.getByText('Liam is going on your trip.').waitFor()
  // The next user must not inherit the dot of the Alerts tab.
  await press(page, 'Menu', 'tab')
  await press(page, 'Logout')
  await page.waitForFunction(() => localStorage.NEW_NOTIFICATION === 'false')
  // The prefix of JSON web tokens.
  assert.deepEqual(
    addresses.filter(address => address.includes('eyJ')),
    [],
  )
})

test('can’t be laid under the buttons of another site', async () => {
  const env = await environment
  const page = await env.open()
  await page.goto(`data:text/html,<iframe src="${env.address}/"></iframe>`)
  const [frame] = page.mainFrame().childFrames()
  assert.ok(frame)
  await frame.waitForURL(/^chrome-error/)
})
