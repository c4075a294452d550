import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { sampleTrips } from '../../mock-backend/services/trips/seed'
import { hold } from './holdRequest'
import { logIn } from './logIn'
import { button, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** Marks a trip as visited, which suppresses the welcome sheet. */
const knowTrip = (page: Page, tripId: string) =>
  page.evaluate(id => localStorage.setItem(`firstTimeTripOverview_${id}`, 'true'), tripId)

// All sample users have a pending invitation.
const openTrips = async (email: string) => {
  const page = await logIn(await environment, email, '/trips')
  await knowTrip(page, sampleTrips.tulum)
  await press(page, 'Close')
  return page
}

const openDetails = async (page: Page, trip: string) => {
  // A push toast contains the name as well, but starts with other words.
  await press(page, new RegExp(`^${trip}`))
  await press(page, /^Trip (details|settings)$/)
  await page.getByText('TRIP ID').waitFor()
}

test('shows new invitations once, and leads to the trip', async () => {
  const page = await logIn(await environment, 'planner@example.com', '/trips')
  await page.getByText('Theo Traveller').waitFor()
  await knowTrip(page, sampleTrips.rome)
  await press(page, 'Go To Trip')
  await page.getByRole('heading', { name: 'Supper Club Goes to Rome' }).last().waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
  await page.reload({ waitUntil: 'commit' })
  const invites = await page.waitForResponse(/\/trips\/invites\//)
  assert.deepEqual(await invites.json(), [])
})

test('what the planner changes, the traveller sees; each changes only what is theirs', async () => {
  const env = await environment
  const planner = await openTrips('planner@example.com')
  await openDetails(planner, 'Tulum Wellness Retreat')
  await press(planner, /^Trip Name/)
  await planner.getByPlaceholder('ex. Las Vegas Trip 2027').fill('Tulum in January')

  await env.refuse({ method: 'PUT', path: '/api/trips/v1/trips', status: 500 })
  await press(planner, 'Save')
  await planner.getByText('Error.').waitFor()
  await press(planner, 'OK')
  await press(planner, 'Save')
  await button(planner, 'Trip Name, Tulum in January').waitFor()
  await press(planner, /^Personal Group/)
  await press(planner, 'More: Children')
  await press(planner, 'Save')
  await button(planner, 'Personal Group, 5 Adults 1 Child').waitFor()
  await planner.getByRole('slider', { name: /going/ }).waitFor()

  const traveller = await openTrips('traveller@example.com')
  await openDetails(traveller, 'Tulum in January')
  await button(traveller, /^Travel Options/).waitFor()
  assert.equal(await traveller.getByRole('button', { name: 'Trip Name' }).count(), 0)
  assert.equal(await traveller.getByRole('button', { name: 'Delete Trip' }).count(), 0)
  await press(traveller, /^Travel Options/)
  await press(traveller, 'Car Rental', 'checkbox')
  await press(traveller, 'Save')
  await button(traveller, /^Travel Options, .*Car Rental/).waitFor()
  const going = traveller.getByRole('slider', { name: /going/ })
  await going.press('ArrowRight')
  await traveller.getByText('Not Going', { exact: true }).last().waitFor()

  // The planner's own answers are unchanged.
  await button(planner, /^Travel Options, Stay, Flight, Activity, Car Rental/).waitFor()
  await planner.getByText("You're Going!").last().waitFor()

  // The trip is deleted but the response is lost.
  await env.refuse({ method: 'DELETE', path: '/api/trips/v1/trips/*', status: 0, after: true })
  await press(planner, 'Delete Trip')
  await press(planner, 'Confirm')
  await planner.getByText(/has been Deleted!/).waitFor()
  await traveller.reload()
  await press(traveller, 'Trips', 'tab')
  await traveller.getByText('Long Weekend in Charleston').waitFor()
  assert.equal(await traveller.getByText('Tulum in January').count(), 0)
  // A paid booking stays accessible to the user who paid.
  await traveller.getByRole('button', { name: /^Toyota RAV4/ }).click()
  await traveller.getByText('Confirmed', { exact: true }).waitFor()
})

test('opens a trip again after it was refused once', async () => {
  const env = await environment
  const page = await openTrips('planner@example.com')
  const path = `/api/trips/v1/trips/${sampleTrips.nashville}/travellers`
  await env.refuse({ method: 'GET', path, status: 403, body: { message: 'You were removed.' } })
  await press(page, /^Chloe’s Bachelorette Party/)
  await page.getByText('You were removed.').waitFor()
  await press(page, 'OK')
  await press(page, /^Chloe’s Bachelorette Party/)
  await press(page, 'TRAVELERS', 'tab')
  await page.getByRole('tab', { name: /^Going \(3\)/i }).waitFor()
})

test('leaves people where they are', async () => {
  const page = await openTrips('planner@example.com')
  const trip = page.getByRole('button', { name: 'Chloe’s Bachelorette Party' })
  const place = async () => (await trip.boundingBox())?.y ?? NaN
  await trip.hover()
  const before = await place()
  await openDetails(page, 'Chloe’s Bachelorette Party')

  // A theme saved after the user has gone back must not close another screen.
  await press(page, /^Theme/)
  await press(page, 'Culture Trips', 'radio')
  const saving = await hold(page, '**/trips/v1/trips', call => call.method() === 'PUT')
  await press(page, 'Save')
  await saving.requested
  await page.goBack()
  await button(page, /^Theme/).waitFor()
  await saving.release()
  await page.getByText('Trip theme updated!').waitFor()
  await button(page, 'Theme, Culture Trips').waitFor()

  await page.goBack()
  await button(page, /^Trip (details|settings)$/).waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
  assert.ok(Math.abs((await place()) - before) < 5)
})
