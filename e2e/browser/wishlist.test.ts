import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { sampleTrips } from '../../mock-backend/services/trips/seed'
import { logIn } from './logIn'
import { press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()
const nashville = `/api/trips/v1/trips/${sampleTrips.nashville}`

/** Opens the wishlist without the first visit's explanations. */
const openWishlist = async (email: string) => {
  const page = await logIn(await environment, email, '/trips')
  await press(page, 'Close')
  await page.evaluate(trip => {
    localStorage.setItem('WhishListGuidelineSeen', 'True')
    for (const key of ['hasSeenTripPlanModal_', `firstTimeTripOverview_${trip}`, `firstTimeChecklist_${trip}`])
      localStorage.setItem(key, 'true')
  }, sampleTrips.nashville)
  await press(page, /^Chloe’s Bachelorette Party/)
  await press(page, 'GROUP PLAN', 'tab')
  await page.getByText('Current Top Choice').waitFor()
  return page
}

const vote = async (page: Page, side: string, reaction: string) => {
  await press(page, 'Vote on Riverside Music Inn')
  await press(page, side, 'radio')
  await press(page, reaction, 'checkbox')
  await press(page, 'Save')
  await page.getByText('You voted on Riverside Music In...!').waitFor()
}

test('a group votes at the same time, and each vote counts once, also when its answer was lost', async () => {
  const env = await environment
  const [planner, traveller] = [await openWishlist('planner@example.com'), await openWishlist('traveller@example.com')]
  await env.refuse({ method: 'POST', path: `${nashville}/vote`, status: 0, after: true })
  await Promise.all([vote(planner, 'I like it', 'Love'), vote(traveller, 'Not for me', 'Sad')])
  for (const page of [planner, traveller]) {
    await press(page, 'MY TRIP', 'tab')
    await press(page, 'GROUP PLAN', 'tab')
    await page.getByRole('button', { name: 'Votes on Riverside Music Inn: 1 for it, 1 against it' }).waitFor()
  }
  assert.equal(await traveller.getByRole('button', { name: 'Reset Voting' }).count(), 0)
})

test('the planner saves the winner to the plan, thinks again, and takes it through checkout', async () => {
  const page = await openWishlist('planner@example.com')
  const saveWinner = async () => {
    await press(page, /^Votes on The Honky Tonk House/)
    await press(page, 'Save To Group Plan')
    await page.getByRole('button', { name: 'Book Now' }).waitFor()
  }
  await saveWinner()
  await page.getByText('Undo').click()
  await page.getByText('Current Top Choice').waitFor()
  await saveWinner()
  await press(page, 'Book Now')
  await press(page, 'Continue (1)')
  await page.getByText('Confirm Stay Travel Details').waitFor()
  await page.goBack()

  await press(page, /^More for The Honky Tonk House/)
  await press(page, 'Remove from plan')
  await page.getByText('Stay removed from Group Plan').waitFor()
  await page.getByText("You haven't saved items to the Group Plan").waitFor()
})
