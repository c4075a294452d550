import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click()
const seen = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().waitFor()

/** Opens a trip on its wishlist, without what explains it on the first visit. */
const openWishlist = async (trip: string) => {
  const page = await logIn(await stagePromise, 'planner@example.com', '/trips')
  await press(page, 'Close')
  await press(page, trip)
  await page.getByRole('tab', { name: 'GROUP PLAN' }).click()
  await press(page, 'Close')
  return page
}

test('takes a group plan through checkout item by item, and forgets the walk however people leave it', async () => {
  const page = await openWishlist('Tulum Wellness Retreat')
  const heading = (name: string) => page.getByRole('heading', { name }).last().waitFor()
  const start = async () => {
    await press(page, 'Book All Items In This Plan Now')
    await press(page, 'Continue (4)')
    await heading('Confirm Flight Travel Details')
  }
  const skip = async () => {
    await press(page, 'Skip')
    await press(page, 'Skip and go to next item')
  }

  await page.getByRole('tab', { name: 'GROUP PLAN' }).last().click()
  await press(page, 'Close')
  await start()
  await skip()
  await press(page, 'Rooms & Guests: 2 rooms • 4 adults')
  await press(page, 'Remove room 2')
  await press(page, 'Apply')
  await press(page, 'Save & Apply')
  await page.getByText('1 room • 2 adults').last().waitFor()
  await page.goBack()
  await seen(page, 'Rooms & Guests: 1 room • 2 adults')

  await page.goBack()
  await start()
  await skip()
  await seen(page, 'Rooms & Guests: 2 rooms • 4 adults')
  await skip()
  await heading('Confirm Activity Travel Details')
  await skip()
  await heading('Confirm Car Rental Travel Details')
  await press(page, 'Skip')
  await press(page, 'Skip and end checkout')
  // Nothing was booked, so nobody is congratulated.
  await seen(page, 'Book All Items In This Plan Now')
})

test('says which trips hold a stay only once the service has said so', async () => {
  const page = await openWishlist('Tulum Wellness Retreat')
  await press(page, 'Find More Stays')
  await press(page, 'Search')
  await page.getByRole('button', { name: /^Save .+ to a trip$/ }).first().click()
  await press(page, 'Save to Trip Wishlist')
  await press(page, 'Close')
  const other = page.getByRole('checkbox', { name: 'Family Reunion by the Sea' })
  await other.click()

  const { refuse } = await stagePromise
  // One of the two is refused, and for the other only the answer is lost.
  await refuse({ method: 'POST', path: '/api/trips/v1/trips/tripList', status: 500 })
  await refuse({ method: 'POST', path: '/api/trips/v1/trips/tripList', status: 0, after: true })
  await press(page, 'Save')
  await page.getByText(/^Not changed: /).waitFor()
  await press(page, 'OK')
  await press(page, 'Save')
  await other.waitFor({ state: 'detached' })
  await press(page, 'View')
  await page.getByRole('tab', { name: 'WISHLIST' }).waitFor()
})
