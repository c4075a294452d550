import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { samplePeople } from '../../mock-backend/samplePeople'
import { logIn } from './logIn'
import { button, inView, press, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const field = (page: Page, name: string) => inView(page.getByPlaceholder(name, { exact: true }))
const typeCode = (page: Page, code: string) => inView(page.getByRole('textbox')).fill(code)

const { grace, kenji, sofia } = samplePeople

test('an account changes, whatever gets lost on the way', async () => {
  const env = await environment
  const page = await logIn(env, grace.email)
  await press(page, 'Menu', 'tab')
  await press(page, 'Personal Details')

  await press(page, /^Name/)
  await field(page, 'Middle name (optional)').fill('Ada Lou')
  await env.refuse({ method: 'PUT', path: '/api/social/v1/profile', status: 409, body: { message: 'Not today.' } })
  await press(page, 'Save')
  await says(page, 'Not today.')
  await press(page, 'OK')
  await env.refuse({ method: 'PUT', path: '/api/social/v1/profile', status: 0, after: true })
  await press(page, 'Save')
  await says(page, 'Your name has been updated!')
  await says(page, 'Grace Ada Lou Okafor')

  const email = 'grace.okafor@example.com'
  await press(page, /^E-mail/)
  await field(page, 'Email*').fill(kenji.email)
  await press(page, 'Next')
  await says(page, 'An account with this email already exists.')
  await press(page, 'OK')
  await field(page, 'Email*').fill(email)
  await press(page, 'Next')
  await says(page, 'Verify Email')
  const code = await env.codeFor(email)
  await typeCode(page, code === '111111' ? '222222' : '111111')
  await says(page, 'Incorrect code.')
  // The code is accepted but the response is lost; a repeated attempt reports it as unknown.
  await env.refuse({ method: 'POST', path: '/identity', target: 'VerifyUserAttribute', status: 0, after: true })
  await typeCode(page, code)
  await says(page, 'Your email has been updated!')

  await page.reload()
  await press(page, 'Menu', 'tab')
  await press(page, 'View My Profile')
  await says(page, 'Grace Ada Lou Okafor')
  await says(page, email)
})

test('people see of each other what each of them grants, and nothing stays of who has left', async () => {
  const env = await environment
  const [one, other] = [await logIn(env, sofia.email), await logIn(env, kenji.email)]
  await one.goto(`${env.address}/profile/${kenji.userId}`)
  await other.goto(`${env.address}/profile/${sofia.userId}`)
  await button(other, /^Level/).waitFor()
  const address = other.getByText(sofia.email).filter({ visible: true })
  assert.equal(await address.count(), 0)

  for (const [level, state] of [
    ['Level 2 - Medium', 'visible'],
    ['Level 1 - Minimum', 'hidden'],
  ] as const) {
    await press(one, /^Level/)
    await inView(one.getByRole('radio', { name: new RegExp(`^${level}`) })).click()
    await press(one, 'Save')
    await button(one, level).waitFor()
    // Profiles are cached until the next start.
    await other.reload()
    await button(other, /^Level/).waitFor()
    await address.waitFor({ state })
  }

  await press(other, 'Back')
  await press(other, 'Menu', 'tab')
  await press(other, 'Logout')
  await button(other, 'Log in').waitFor()
  await other.waitForFunction(id => !JSON.stringify(localStorage).includes(id), kenji.userId)
})
