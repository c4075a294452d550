import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Locator } from 'playwright-core'

import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

const middleOf = async (locator: Locator) => {
  const box = await locator.boundingBox()
  assert.ok(box)
  return [box.x + box.width / 2, box.y + box.height / 2] as const
}

test('the second tap of a double tap presses nothing on the screen that the first has opened', async () => {
  const page = await (await stagePromise).open()
  const way = page.getByRole('button', { name: 'Log in' })
  // The shield over the fresh button lasts shorter than a busy machine takes for a press.
  await page.clock.install()
  await way.click()
  await page.getByRole('heading', { name: 'Log In' }).waitFor()
  await page.goBack()
  await way.waitFor()
  await page.clock.pauseAt(Date.now() + 60_000)

  // "Sign up" lies there on the next screen.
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
  const page = await logIn(await stagePromise, 'new@example.com', '/trips')
  await page.getByRole('tab', { name: 'Trips' }).press('ArrowRight')
  await page.getByRole('tab', { name: 'Alerts', selected: true }).press('ArrowLeft')
  await page.getByRole('button', { name: 'Plan a new trip' }).first().click()
  await page.getByText('How Trip Builder Works').waitFor()
  await page.goBack()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.getByRole('radio', { name: 'Small sized group' }).press('ArrowUp')
  await page.getByRole('radio', { name: 'Just myself', checked: true }).waitFor()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('radio', { name: "I don't know" }).click()
  await page.getByRole('button', { name: 'Next' }).filter({ visible: true }).click()
  await page.getByPlaceholder('ex. Las Vegas Trip 2027').fill('Lisbon')
  await page.getByRole('button', { name: 'Next' }).filter({ visible: true }).click()
  await page.getByRole('button', { name: 'Select dates' }).press('Enter')
  await page.getByRole('dialog').waitFor()
})

test('a toast stays while people go on, above what they press next, and waits while a sheet is open', async () => {
  const page = await logIn(await stagePromise, 'planner@example.com', '/trips')
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Chloe’s Bachelorette Party' }).click()
  await page.getByRole('button', { name: /^Trip (details|settings)$/ }).click()
  await page.getByRole('button', { name: /^Theme/ }).click()
  await page.getByRole('radio', { name: 'Culture Trips' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  const toast = page.getByText('Trip theme updated!')
  await toast.waitFor()

  await page.getByRole('button', { name: 'Delete Trip' }).press('Enter')
  await page.getByRole('dialog').waitFor()
  await toast.waitFor({ state: 'detached' })
  // Longer than it would show.
  await page.waitForTimeout(4000)
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await toast.waitFor()

  await page.getByRole('button', { name: /^Trip Name/ }).press('Enter')
  const save = page.getByRole('button', { name: 'Save' })
  await save.waitFor()
  await page.waitForTimeout(500)
  const [, middle] = await middleOf(toast)
  const { y } = (await save.boundingBox())!
  assert.ok(middle < y, `The toast stands at ${middle}, the button at ${y}.`)
})
