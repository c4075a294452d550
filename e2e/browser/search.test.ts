import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { button, closed } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/**
 * Buttons ignore keys for half a second after a press, and all controls do so below an overlay that has just opened.
 */
const enter = async (page: Page, name: string | RegExp) => {
  const control = page.getByRole('button', { name, exact: true, disabled: false }).first()
  await control.waitFor()
  await page.locator('.press-shield').first().waitFor({ state: 'detached' })
  await control.press('Enter')
}

/** Waits until the sheet has closed and its field has the focus again. */
const givenBack = async (page: Page, sheet: string) => {
  await closed(page, sheet)
  await page.locator(':focus').waitFor()
}

const openSearch = async (product: string) => {
  const page = await logIn(await environment, 'planner@example.com')
  await enter(page, product)
  return page
}

/** Chooses a place in a sheet and waits until that has closed. */
const find = async (page: Page, field: string, text: string, place: RegExp) => {
  await enter(page, field)
  await page.getByPlaceholder(/^Enter/).pressSequentially(text)
  await enter(page, place)
  await givenBack(page, field)
  await button(page, new RegExp(`^${field.replace('?', '\\?')}: `)).waitFor()
}

test('the keyboard alone searches for a stay, also after the service has refused', async () => {
  const env = await environment
  const page = await openSearch('Stays')
  await find(page, 'Destination', 'Rome', /^Rome/)
  await enter(page, /^Rooms & Guests/)
  await enter(page, 'More: Children')
  await enter(page, 'Apply')
  await page.getByText('Select age', { exact: true }).waitFor()
  await enter(page, /^Select age at/)
  await page.getByRole('listbox', { name: 'Age of child 1' }).press('ArrowDown')
  await enter(page, 'Done')
  await givenBack(page, 'Age of child 1')
  await enter(page, 'Apply')
  await givenBack(page, 'Rooms & Guests')
  await button(page, 'Rooms & Guests: 1 room • 1 adult • 1 child').waitFor()

  await env.refuse({ method: 'POST', path: '/api/hotels/v2/city/hotels', status: 500 })
  await enter(page, 'Search')
  await enter(page, 'OK')
  const search = page.waitForRequest(/v2\/city\/hotels$/)
  await enter(page, 'Try again')
  const { Rooms } = (await search).postDataJSON() as { Rooms: object[] }
  assert.deepEqual(Rooms, [{ AdultsCount: 1, KidsAges: [1] }])
  await button(page, 'Try again').waitFor({ state: 'hidden' })

  await page.getByText('Hang tight!').waitFor({ state: 'hidden' })
  // Back must lead to the form, not to the loading page.
  await page.goBack()
  await button(page, /^Destination: Rome/).waitFor()
})

test('a flight search says why it has no results, and is still filled in after the way back', async () => {
  const env = await environment
  const page = await openSearch('Flights')
  await find(page, 'Where from?', 'Chicago', /^Chicago/)
  await find(page, 'Where to?', 'Paris', /^Paris/)
  await enter(page, 'Select dates')
  await enter(page, 'Done')
  await givenBack(page, 'When?')

  await env.refuse({ method: 'POST', path: '/api/flights/v1/flight/search', status: 404 })
  await enter(page, 'Search')
  await page.getByText(/^No results found in the selected dates/).waitFor()
  await page.goBack()
  await button(page, 'Where to?: Paris').waitFor()
})
