import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** A response without any of its nested lists. */
const withoutLists = (reply: unknown): unknown =>
  JSON.parse(JSON.stringify(reply), (name, value) => (Array.isArray(value) && /\D/.test(name) ? null : value))

const losesLists = (page: Page) =>
  page.route(/\/api\/(trips|social|hotels|activities)\/.*/, async route => {
    const response = await route.fetch()
    // An empty list can be an empty body.
    const hasRecords = response.ok() && /^[[{]/.test(await response.text())
    await route.fulfill({ response, ...(hasRecords && { json: withoutLists(await response.json()) }) })
  })

const settled = async (page: Page, name: string) => {
  await page.waitForTimeout(1000)
  await page.getByRole('progressbar').filter({ visible: true }).first().waitFor({ state: 'hidden' })
  assert.equal(await page.getByText("This page couldn't be shown").count(), 0, name)
}

test('no page ends or loads for ever when the records of all answers have lost their lists', async () => {
  const page = await logIn(await environment, 'planner@example.com')
  await losesLists(page)
  await page.reload()
  const open = async (name: string) => {
    await press(page, name, 'tab')
    await settled(page, name)
  }
  for (const name of ['Themes', 'Circles', 'Alerts', 'Menu', 'Trips']) await open(name)
  await press(page, 'Close')
  await press(page, /^Tulum Wellness Retreat/)
  await open('GROUP PLAN')
  await press(page, 'Close')
  for (const name of ['TRAVELERS', 'MY TRIP', 'OVERVIEW']) await open(name)
})
