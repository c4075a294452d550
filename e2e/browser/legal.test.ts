import assert from 'node:assert/strict'
import { test } from 'node:test'

import { logIn } from './logIn'
import { press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

test('the terms open over the log-in, can be searched, and close again', async () => {
  const page = await (await environment).open()
  await press(page, 'Log in')
  await page.getByRole('link', { name: 'Terms & Conditions' }).click()
  await page.getByRole('heading', { name: /Terms and Conditions of Use/ }).waitFor()
  assert.ok(await page.evaluate("window.find('insurance is a contract')"))
  await press(page, 'Close')
  await page.getByRole('link', { name: 'Privacy Statement' }).waitFor()
})

test('a link of the terms opens a page of its own and leaves the text where it was', async () => {
  const page = await logIn(await environment, 'new@example.com', '/menu')
  await page.getByText('Security & Privacy').click()
  await page.getByText('Terms & Conditions').click()
  const opened = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'Wenlow Circle Mobile App' }).first().click()
  await (await opened).getByRole('tab', { name: 'Trips' }).waitFor()
  await page.getByRole('heading', { name: '5. Airport check-in:' }).waitFor()
})
