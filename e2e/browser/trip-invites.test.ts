import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { sampleTrips } from '../../mock-backend/services/trips/seed'
import { logIn } from './logIn'
import { button, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const openTrip = async (email: string, name: string) => {
  const page = await logIn(await environment, email, '/trips')
  await press(page, 'Close')
  // A push toast contains the name as well, but starts with other words.
  await press(page, new RegExp(`^${name}`))
  return page
}
const openTab = (page: Page, name: string | RegExp) => press(page, name, 'tab')

test('a planner invites a circle and single contacts, each once', async () => {
  const env = await environment
  const page = await openTrip('planner@example.com', 'Chloe’s Bachelorette Party')
  await openTab(page, 'TRAVELERS')
  await openTab(page, /^Invited \(2\)/i)
  await press(page, 'Invite Travelers')
  await press(page, 'Ok')
  await press(page, 'Sunday Supper Club', 'radio')
  await press(page, 'Continue')
  await press(page, /^Hannah Brooks/, 'checkbox')
  await openTab(page, 'ADD NEW')
  await page.getByPlaceholder('Name').fill('Zed')
  await press(page, 'Add contact to list')
  // Typing in a saved contact again selects it.
  await page.getByPlaceholder('Name').fill('Jordan Lee')
  await page.getByPlaceholder('Email').fill('jordan.lee@example.com')
  await press(page, 'Add contact to list')
  await page.getByRole('button', { name: 'Review invites (3)' }).waitFor()
  await openTab(page, 'WENLOW')
  await press(page, /^Jordan Lee/, 'checkbox')
  await press(page, 'Review invites (2)')
  await press(page, /^Sunday Supper Club/, 'checkbox')
  await press(page, 'Confirm Invite Message')
  // Without the circle.
  await button(page, 'Send invites (2)').waitFor()
  await page.goBack()
  await press(page, /^Sunday Supper Club/, 'checkbox')
  await press(page, 'Confirm Invite Message')

  // Only the contacts' invitations fail; the retry must not invite the circle again.
  await env.refuse({ method: 'POST', path: `/api/trips/v1/trips/${sampleTrips.nashville}/invites`, status: 500 })
  await page.getByRole('textbox').fill('Come with us!')
  // Two contacts and the circle's five members.
  await press(page, 'Send invites (7)')
  await press(page, 'OK')
  assert.equal(await page.getByRole('textbox').inputValue(), 'Come with us!')
  await press(page, 'Send invites (2)')

  await page.getByText('Successfully invited travelers').waitFor()
  await press(page, 'Close')
  await page.getByText('Circle has been linked to trip!').waitFor()
  // Kenji and Grace come through the circle; its planner and those who were invited before aren't asked again.
  await page.getByRole('tab', { name: /^Invited \(6\)/i }).waitFor()
  await page.getByRole('button', { name: 'Zed' }).or(page.getByLabel('Zed')).first().waitFor()
  await openTab(page, 'OVERVIEW')
  await page.getByText('3 going • 1 not going • 6 invited').waitFor()
})

test('a planner keeps an edited message after Back, and sees how many members a linked circle has', async () => {
  const env = await environment
  const page = await openTrip('planner@example.com', 'Tulum Wellness Retreat')
  const message = page.getByRole('textbox')
  await openTab(page, 'TRAVELERS')
  await press(page, 'Invite Travelers')
  await press(page, 'Ok')
  await press(page, 'Sunday Supper Club', 'radio')
  await press(page, 'Continue')
  await press(page, 'Skip')
  await press(page, 'Confirm Invite Message')
  await message.fill('Come with us!')
  await page.goBack()
  await press(page, 'Confirm Invite Message')
  assert.equal(await message.inputValue(), 'Come with us!')

  // The circle is linked, but not invited yet.
  await env.refuse({ method: 'POST', path: `/api/trips/v1/trips/${sampleTrips.tulum}/circles`, status: 500 })
  await press(page, 'Send invite (5)')
  await press(page, 'OK')
  await press(page, 'Close')
  await press(page, 'Invite Travelers')
  await press(page, 'Skip')
  await press(page, 'Confirm Invite Message')
  await button(page, 'Send invite (5)').waitFor()
  assert.match(await message.inputValue(), /^I’m inviting you/)
})

test('a traveller is greeted once, answers, and the planner sees it', async () => {
  const { refuse } = await environment
  const traveller = await openTrip('traveller@example.com', 'Family Reunion by the Sea')
  await press(traveller, 'More: Adults')
  await refuse({ method: 'PUT', path: `/api/trips/v1/trips/${sampleTrips.reunion}/traveller`, status: 500 })
  await press(traveller, "Let's travel!")
  await press(traveller, 'OK')
  // The sheet is still open.
  await press(traveller, "Let's travel!")
  const welcome = traveller.getByText('Welcome to the Trip dashboard overview!')
  await welcome.click()
  await welcome.waitFor({ state: 'hidden' })
  await traveller.getByRole('slider', { name: /going/ }).press('ArrowLeft')
  await traveller.getByText("You're Going!").waitFor()

  const planner = await openTrip('planner@example.com', 'Family Reunion by the Sea')
  await openTab(planner, 'TRAVELERS')
  await planner.getByRole('tab', { name: /^Going \(3\)/i }).waitFor()
  await planner.getByRole('button', { name: 'Theo Traveller' }).waitFor()
})
