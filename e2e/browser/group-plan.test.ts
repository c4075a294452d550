import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { fillInGuest } from './fillInGuest'
import { hold } from './holdRequest'
import { logIn } from './logIn'
import { button, first, press, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const seen = (page: Page, name: string | RegExp) => button(page, name).waitFor()

/** Opens a trip's wishlist without the first visit's explanations. */
const openWishlist = async () => {
  const page = await logIn(await environment, 'planner@example.com', '/trips')
  await press(page, 'Close')
  await press(page, /^Tulum Wellness Retreat/)
  await press(page, 'GROUP PLAN', 'tab')
  await press(page, 'Close')
  return page
}

test('takes a group plan through checkout item by item, and forgets the walk however people leave it', async () => {
  const page = await openWishlist()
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

  await press(page, 'GROUP PLAN', 'tab')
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
  // Nothing was booked, so there is no congratulation.
  await seen(page, 'Book All Items In This Plan Now')

  // A stay found after the checkout isn't preselected for its trip.
  await page.goBack()
  await press(page, 'Home', 'tab')
  await first(page, /Per Night/).click()
  await press(page, 'Continue')
  await press(page, 'Save to a trip')
  await press(page, /^ *Save to Trip Wishlist/)
  await press(page, 'Close')
  await page.getByRole('checkbox', { name: 'Tulum Wellness Retreat', checked: false }).waitFor()
})

test('books an item of the plan for its trip, and takes what people search for on the way for no part of the plan', async () => {
  const page = await openWishlist()
  await press(page, 'GROUP PLAN', 'tab')
  await press(page, 'Close')
  await press(page, 'Book All Items In This Plan Now')
  for (const other of [/Volaris/, /^Kayak Tour/]) await press(page, other, 'checkbox')
  await press(page, 'Continue (2)')
  await press(page, /^Rooms & Guests/)
  await press(page, 'Remove room 2')
  await press(page, 'Fewer: Adults')
  await press(page, 'Apply')
  await press(page, 'Save & Apply')
  await press(page, 'Select Room')
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  await first(page, 'Select Room').click()
  await press(page, /^Continue$/)
  await fillInGuest(page)
  await press(page, 'Book & Pay')
  await press(page, /^Pay$/)
  await page.getByText(/^Great job, Casa Ceiba/).waitFor()

  await page.getByText('Book again').click()
  await press(page, 'Destination')
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await press(page, /^Rome/)
  await seen(page, /^Destination: Rome/)
  await press(page, 'Search')
  await first(page, /for 1 night\(s\)/).click()
  await seen(page, 'Save to a trip')
  for (const below of ['Sort', 'Search', 'Next: Car']) {
    await page.goBack()
    await page.getByRole('button', { name: below }).filter({ visible: true }).last().waitFor()
  }

  await press(page, 'Next: Car')
  await page.getByRole('heading', { name: 'Confirm Car Rental Travel Details' }).waitFor()
  await press(page, 'Skip')
  await press(page, 'Skip and end checkout')
  // An item was booked during the walk.
  await press(page, 'Back To Tulum Wellness Retreat')
  await press(page, 'MY TRIP', 'tab')
  // Part of the sample data.
  await page
    .getByRole('button', { name: /^Casa Ceiba/ })
    .nth(1)
    .waitFor()
})

test("shows another traveler's bookings only as the response to the latest press", async () => {
  const page = await logIn(await environment, 'traveller@example.com', '/trips')
  await press(page, 'Close')
  await press(page, /^Long Weekend in Charleston/)
  await press(page, 'Close')
  await press(page, 'GROUP PLAN', 'tab')
  await press(page, 'Close')
  await press(page, 'OTHER TRAVELERS', 'tab')
  const address = /\/bookings\/\S+$/
  const earlier = await hold(page, address)
  await press(page, 'Paula Planner')
  await earlier.requested
  await press(page, 'Maya Fernandez')
  await says(page, 'Maya has not booked any items in your trip!')
  await earlier.release()
  await says(page, 'Maya has not booked any items in your trip!')

  const openPaula = async () => {
    await press(page, 'Back to all travelers')
    await press(page, 'Paula Planner')
  }
  await openPaula()
  await seen(page, /Charleston/)
  await page.route(address, route => route.fulfill({ status: 500 }))
  await openPaula()
  await says(page, "The bookings couldn't be loaded")
  await page.unroute(address)
  await press(page, 'Try again')
  await press(page, /Charleston/)
  await page.getByRole('heading', { name: 'Booking Details', exact: true }).waitFor()
  await says(page, 'Canceled')
  for (const own of [/^ ?Your/, 'Wenlow Booking Code']) assert.equal(await page.getByText(own).count(), 0)
})

test('says which trips hold a stay only once the service has said so', async () => {
  const page = await openWishlist()
  await press(page, 'Find More Stays')
  await press(page, 'Search')
  await first(page, /^Save .+ to a trip$/).click()
  await press(page, /^ *Save to Trip Wishlist/)
  await press(page, 'Close')
  // Preselected, since the search was opened from this trip.
  await page.getByRole('checkbox', { name: 'Tulum Wellness Retreat', checked: true }).waitFor()
  const other = page.getByRole('checkbox', { name: 'Family Reunion by the Sea' })
  await other.click()

  const { refuse } = await environment
  // One request is refused, the other takes effect without a response.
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

test('a stay saved to a new trip leads to the Trip Builder, and the wishlist is explained only on the return', async () => {
  const page = await logIn(await environment, 'new@example.com')
  await press(page, 'Stays')
  await press(page, /^Destination/)
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await press(page, /^Rome/)
  await seen(page, /^Destination: Rome/)
  await press(page, 'Search')
  await first(page, /^Save .+ to a trip$/).click()
  await press(page, /^ *Save to Trip Wishlist/)
  await press(page, 'Close')
  await press(page, /^New Trip/)
  await page.getByPlaceholder('Trip name').fill('Roman Holiday')
  await press(page, 'Create')
  await press(page, 'Roman Holiday', 'checkbox')
  await press(page, 'Save')
  await press(page, 'View')
  await page.getByRole('heading', { name: 'How Trip Builder Works' }).waitFor()
  await press(page, 'Close')
  await page.goBack()
  await page.getByRole('dialog', { name: 'How Wishlists Work' }).waitFor()
})
