import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { sampleTrips } from '../../backend/services/trips/seed'
import { hold } from './hold'
import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

/** As if they had been to the trip before: travellers are greeted on their first visit. */
const knowTrip = (page: Page, tripId: string) =>
  page.evaluate(id => localStorage.setItem(`firstTimeTripOverview_${id}`, 'true'), tripId)

// Everybody in the sample data has an invitation waiting.
const openTrips = async (email: string) => {
  const page = await logIn(await stagePromise, email, '/trips')
  await knowTrip(page, sampleTrips.tulum)
  await page.getByRole('button', { name: 'Close' }).click()
  return page
}

const openDetails = async (page: Page, trip: string) => {
  await page.getByRole('button', { name: trip }).click()
  await page.getByRole('button', { name: /^Trip (details|settings)$/ }).click()
  await page.getByText('TRIP ID').waitFor()
}
const row = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}`) })
const save = (page: Page) => page.getByRole('button', { name: 'Save' }).click()

test('shows new invitations once, and leads to the trip', async () => {
  const page = await logIn(await stagePromise, 'planner@example.com', '/trips')
  await page.getByText('Theo Traveller').waitFor()
  await knowTrip(page, sampleTrips.rome)
  await page.getByRole('button', { name: 'Go To Trip' }).click()
  await page.getByRole('heading', { name: 'Supper Club Goes to Rome' }).last().waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
  await page.reload()
  await page.getByText('Supper Club Goes to Rome').waitFor()
  assert.equal(await page.getByRole('button', { name: 'Go To Trip' }).count(), 0)
})

test('shows no invitation again that was opened among the alerts', async () => {
  const page = await logIn(await stagePromise, 'planner@example.com', '/alerts')
  await page.getByRole('button', { name: 'Go To Trip' }).click()
  await page.getByText("You're going on a Trip!").waitFor()
  await page.getByRole('button', { name: 'Close' }).click()
  const asked = page.waitForResponse(/trips\/invites/)
  await page.getByRole('button', { name: 'Back' }).click()
  await asked
  await page.waitForTimeout(500)
  assert.equal(await page.getByText('You’re invited on a Trip!').count(), 0)
})

test('what the planner changes, the traveller sees; each changes only what is theirs', async () => {
  const stage = await stagePromise
  const planner = await openTrips('planner@example.com')
  await openDetails(planner, 'Tulum Wellness Retreat')
  await row(planner, 'Trip Name').click()
  await planner.getByPlaceholder('ex. Las Vegas Trip 2027').fill('Tulum in January')

  await stage.refuse({ method: 'PUT', path: '/api/trips/v1/trips', status: 500 })
  await save(planner)
  await planner.getByText('Error.').waitFor()
  await planner.getByRole('button', { name: 'OK' }).click()
  await save(planner)
  await planner.getByRole('button', { name: 'Trip Name, Tulum in January' }).waitFor()
  await row(planner, 'Personal Group').click()
  await planner.getByRole('button', { name: 'More: Children' }).click()
  await save(planner)
  await planner.getByRole('button', { name: 'Personal Group, 5 Adults 1 Child' }).waitFor()
  await planner.getByRole('slider', { name: /going/ }).waitFor()

  const traveller = await openTrips('traveller@example.com')
  await openDetails(traveller, 'Tulum in January')
  await row(traveller, 'Travel Options').waitFor()
  assert.equal(await row(traveller, 'Trip Name').count(), 0)
  assert.equal(await traveller.getByRole('button', { name: 'Delete Trip' }).count(), 0)
  await row(traveller, 'Travel Options').click()
  await traveller.getByRole('checkbox', { name: 'Car Rental' }).click()
  await save(traveller)
  await traveller.getByRole('button', { name: /^Travel Options, .*Car Rental/ }).waitFor()
  const going = traveller.getByRole('slider', { name: /going/ })
  await going.press('ArrowRight')
  await traveller.getByText('Not Going', { exact: true }).last().waitFor()

  // The planner's own answers are as they were.
  await planner.getByRole('button', { name: /^Travel Options, Stay, Flight, Activity, Car Rental/ }).waitFor()
  await planner.getByText("You're Going!").last().waitFor()

  // The trip goes, though its planner gets no answer.
  await stage.refuse({ method: 'DELETE', path: '/api/trips/v1/trips/*', status: 0, after: true })
  await planner.getByRole('button', { name: 'Delete Trip' }).click()
  await planner.getByRole('button', { name: 'Confirm' }).click()
  await planner.getByText(/has been Deleted!/).waitFor()
  await traveller.reload()
  await traveller.getByRole('tab', { name: 'Trips' }).click()
  await traveller.getByText('Long Weekend in Charleston').waitFor()
  assert.equal(await traveller.getByText('Tulum in January').count(), 0)
  // What was paid for it stays open to whoever paid.
  await traveller.getByRole('button', { name: /^Toyota RAV4/ }).click()
  await traveller.getByText('Confirmed', { exact: true }).waitFor()
})

test('leaves people where they are', async () => {
  const page = await openTrips('planner@example.com')
  const trip = page.getByRole('button', { name: 'Chloe’s Bachelorette Party' })
  const place = async () => (await trip.boundingBox())?.y ?? NaN
  await trip.hover()
  const before = await place()
  await openDetails(page, 'Chloe’s Bachelorette Party')

  // A theme that is saved only after somebody has gone back closes nothing else.
  await row(page, 'Theme').click()
  await page.getByRole('radio', { name: 'Culture Trips' }).click()
  const saving = await hold(page, '**/trips/v1/trips', call => call.method() === 'PUT')
  await save(page)
  await saving.asked
  await page.goBack()
  await row(page, 'Theme').waitFor()
  await saving.letGo()
  await page.getByText('Trip theme updated!').waitFor()
  await page.getByRole('button', { name: 'Theme, Culture Trips' }).waitFor()

  await page.goBack()
  await page.getByRole('button', { name: /^Trip (details|settings)$/ }).waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
  assert.ok(Math.abs((await place()) - before) < 5)
})
