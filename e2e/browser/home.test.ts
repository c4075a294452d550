import assert from 'node:assert/strict'
import { test } from 'node:test'

import { logIn } from './logIn'
import { press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

test('Home leads into a trip of a theme, and to a deal, from which the tabs can be called up', async () => {
  const page = await logIn(await environment, 'planner@example.com')
  await page.getByRole('heading', { name: "Hey Paula! Look what's new for you!" }).waitFor()
  await page.getByRole('button', { name: 'Destination Wedding' }).press('Enter')
  await page.getByText('How many travelers are you planning this trip for?').waitFor()
  // Back first closes the explanation, which opens after a delay.
  await page.getByText('How Trip Builder Works').waitFor()
  await page.goBack()
  await page.getByText('How Trip Builder Works').waitFor({ state: 'detached' })
  await page.goBack()

  await page.getByText('for 5 night(s)').filter({ visible: true }).first().click()
  await press(page, 'Show the tabs')
  await press(page, 'Themes', 'tab')
  await page.getByRole('heading', { name: /Wenlow Themes/ }).waitFor()
  assert.equal(await page.getByRole('tab').count(), 6)
})

test('themes that failed to load show after another try', async () => {
  const page = await logIn(await environment, 'traveller@example.com')
  await page.route('**/v1/themes', route => route.abort())
  await page.reload()
  await page.getByRole('heading', { name: 'Travel By Theme' }).waitFor()
  // Both lazily loaded screens are pending; neither may block the other.
  await press(page, 'Themes', 'tab')
  await page.getByRole('heading', { name: /Wenlow Themes/ }).waitFor()
  await page.unroute('**/v1/themes')
  await press(page, 'Try again')
  await page.getByRole('button', { name: 'Bachelor Party' }).last().waitFor()
})
