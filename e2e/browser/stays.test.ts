import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { fillInGuest } from './fillInGuest'
import { hold } from './holdRequest'
import { logIn } from './logIn'
import { button, closed, first, press, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

// This flow must work without any optional field of a response.
const environment = openTestEnvironment({ bare: true })

const priceIn = async (page: Page, text: RegExp) => {
  const shown = await page.getByText(text).filter({ visible: true }).first().innerText()
  return /\$[\d,]+/.exec(shown)?.[0]
}

test('from Home to a confirmed stay, with one price all the way', async () => {
  const env = await environment
  const page = await logIn(env, 'planner@example.com')
  await press(page, 'Stays')
  await press(page, /^Destination/)
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await press(page, /^Rome/)
  await button(page, /^Destination: Rome/).waitFor()
  await press(page, 'Search')

  const card = first(page, /for 1 night\(s\)/)
  await card.waitFor()
  const price = /\$[\d,]+/.exec(await card.innerText())?.[0]
  await card.click()
  await button(page, 'Select Room').waitFor()
  assert.equal(await priceIn(page, /for 1 night\(s\)$/), price)

  await press(page, 'Select Room')
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  assert.equal(await priceIn(page, /for 1 night\(s\)$/), price)
  await first(page, 'Select Room').click()
  // A room that is no longer available leads back to the hotel, and nothing is booked.
  await env.refuse({
    method: 'POST',
    path: '/api/bookings/v1/booking',
    status: 409,
    body: { message: 'No packages.' },
  })
  await press(page, 'Continue')
  await page.getByText(/^No packages available for the hotel/).waitFor()
  await press(page, 'OK')
  await press(page, 'Select Room')
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  await first(page, 'Select Room').click()
  await press(page, 'Continue')

  await page.getByText('Secure Checkout').waitFor()
  await page
    .getByText(price ?? '', { exact: true })
    .filter({ visible: true })
    .first()
    .waitFor()
  await fillInGuest(page)
  await press(page, 'Book & Pay')
  await press(page, /^Pay$/)
  await page.getByText('CONFIRMED', { exact: true }).waitFor()
})

test('a stay is booked for the nights of its price, though a place of another search comes late', async () => {
  const env = await environment
  const page = await logIn(env, 'planner@example.com')
  await press(page, 'Stays')
  await press(page, /^Destination/)
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  const place = await hold(page, /places\/places\//)
  await press(page, /^Rome/)
  await place.requested
  await page.keyboard.press('Escape')
  await closed(page, 'Destination')
  await press(page, 'Back')

  await first(page, /for 5 night\(s\)/).click()
  await press(page, 'Continue')
  await says(page, /^\$\d+ per night$/)
  // The supplier's session expires while the hotel's page is open.
  await env.refuse({ method: 'GET', path: '/api/hotels/v2/hotels/*', status: 400 })
  await press(page, 'Select Room')
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  await first(page, 'Select Room').click()
  await place.release()
  const booking = page.waitForRequest(/bookings\/v1\/booking$/)
  await press(page, 'Continue')
  const { BookingRequest } = (await booking).postDataJSON() as { BookingRequest: Record<string, string> }
  const [from, to] = [BookingRequest.CheckInDate, BookingRequest.CheckOutDate].map(day => Date.parse(day ?? ''))
  assert.equal(((to ?? 0) - (from ?? 0)) / 86_400_000, 5)
})
