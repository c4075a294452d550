import assert from 'node:assert/strict'
import { test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'

import type { Locator } from 'playwright-core'

import { logIn } from './logIn'
import { button, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const middleOf = async (locator: Locator) => {
  const box = await locator.boundingBox()
  assert.ok(box)
  return [box.x + box.width / 2, box.y + box.height / 2] as const
}

test('the second tap of a double tap presses nothing on the screen that the first has opened', async () => {
  const page = await (await environment).open()
  const way = page.getByRole('button', { name: 'Log in' })
  // With a fake clock, the short block on new controls outlasts a slow test machine.
  await page.clock.install()
  await way.click()
  await page.getByRole('heading', { name: 'Log In' }).waitFor()
  await page.goBack()
  await way.waitFor()
  await page.clock.pauseAt(Date.now() + 60_000)

  // "Sign up" is at the same position on the next screen.
  const [x, y] = await middleOf(way)
  await page.mouse.click(x, y)
  const next = page.getByRole('button', { name: 'Use phone / email' })
  while (!(await next.count())) await page.clock.runFor(16)
  await page.mouse.click(x, y)
  await page.clock.runFor(500)
  assert.equal(await page.getByRole('heading', { name: 'Sign Up' }).count(), 0)
  await page.mouse.click(x, y)
  await page.getByRole('heading', { name: 'Sign Up' }).waitFor()
})

test('arrow keys move in tabs and radio buttons, and a field that opens a sheet is a button', async () => {
  const page = await logIn(await environment, 'new@example.com', '/trips')
  await page.getByRole('tab', { name: 'Trips' }).press('ArrowRight')
  await page.getByRole('tab', { name: 'Alerts', selected: true }).press('ArrowLeft')
  await page.getByRole('button', { name: 'Plan a new trip' }).first().click()
  await page.getByText('How Trip Builder Works').waitFor()
  await page.goBack()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.getByRole('radio', { name: 'Small sized group' }).press('ArrowUp')
  await page.getByRole('radio', { name: 'Just myself', checked: true }).waitFor()
  await press(page, 'Next')
  await press(page, "I don't know", 'radio')
  await press(page, 'Next')
  await page.getByPlaceholder('ex. Las Vegas Trip 2027').fill('Lisbon')
  await press(page, 'Next')
  await page.getByRole('button', { name: 'Select dates' }).press('Enter')
  await page.getByRole('dialog').waitFor()
})

test('Enter presses a text button once, and nothing on the screen that it returns to', async () => {
  const page = await logIn(await environment, 'planner@example.com', '/circles')
  await press(page, 'Profile of Grace Okafor')
  await press(page, /^Level/)
  await button(page, 'Cancel').press('Enter')
  await press(page, 'About the levels')
})

test('a slow press opens a tab too', async () => {
  const page = await logIn(await environment, 'new@example.com')
  await page.getByRole('tab', { name: 'Trips' }).click({ delay: 700 })
  await page.getByRole('tab', { name: 'Trips', selected: true }).waitFor()
})

test('a toast stays while people go on, above what they press next, and waits while a sheet fills the screen', async () => {
  const page = await logIn(await environment, 'planner@example.com', '/trips')
  await page.clock.install()
  await press(page, 'Close')
  await press(page, /^Chloe’s Bachelorette Party/)
  await press(page, /^Trip (details|settings)$/)
  await press(page, /^Theme/)
  await press(page, 'Culture Trips', 'radio')
  // From here on the clock advances only when the test says so, since toasts disappear after seconds. On a busy machine
  // it falls behind, which leaves the page time to load.
  await page.clock.pauseAt(Date.now() + 60_000)
  const passTimeUntil = async (isThere: boolean, what: Locator) => {
    while ((await what.count()) > 0 !== isThere) {
      await page.clock.runFor(20)
      await wait(20)
    }
  }
  const pressWithKey = async (control: Locator) => {
    await passTimeUntil(true, control)
    await control.press('Enter')
  }
  await pressWithKey(page.getByRole('button', { name: 'Save' }))
  const toast = page.getByText('Trip theme updated!')
  await passTimeUntil(true, toast)

  await pressWithKey(page.getByRole('button', { name: /^Where are you going/ }))
  await pressWithKey(page.getByRole('button', { name: /Enter destination/ }))
  const sheet = page.getByRole('dialog')
  await passTimeUntil(true, sheet)
  await passTimeUntil(false, toast)
  await page.keyboard.press('Escape')
  await passTimeUntil(false, sheet)
  await passTimeUntil(true, toast)

  const isAbove = async (control: Locator) => {
    await passTimeUntil(true, control)
    await page.clock.runFor(500)
    const [, middle] = await middleOf(toast)
    const { y } = (await control.boundingBox())!
    assert.ok(middle < y, `The toast stands at ${middle}, what people press next at ${y}.`)
  }
  await isAbove(page.getByRole('button', { name: 'Save' }))
  await page.getByRole('button', { name: 'Back' }).press('Enter')
  await pressWithKey(page.getByRole('button', { name: 'Delete Trip' }))
  await isAbove(page.getByText('Are you sure', { exact: false }))
})
