import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true })
const priceIn = async (page: Page, text: RegExp) => {
  const shown = await page.getByText(text).filter({ visible: true }).first().innerText()
  return /\$[\d,]+/.exec(shown)?.[0]
}

test('from Home to a confirmed stay, with one price all the way', async () => {
  const stage = await stagePromise
  const page = await logIn(stage, 'planner@example.com')
  await button(page, 'Stays').first().click()
  await button(page, /^Destination/).click()
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await button(page, /^Rome/).first().click()
  await button(page, /^Destination: Rome/).waitFor()
  await button(page, 'Search').click()

  const card = button(page, /for 1 night\(s\)/).first()
  await card.waitFor()
  const price = /\$[\d,]+/.exec(await card.innerText())?.[0]
  await card.click()
  await button(page, 'Select Room').waitFor()
  assert.equal(await priceIn(page, /for 1 night\(s\)$/), price)

  await button(page, 'Select Room').click()
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  assert.equal(await priceIn(page, /for 1 night\(s\)$/), price)
  await button(page, 'Select Room').first().click()
  // A room that was given away meanwhile leads back to the hotel, and nothing is booked.
  await stage.refuse({
    method: 'POST',
    path: '/api/bookings/v1/booking',
    status: 409,
    body: { message: 'No packages.' },
  })
  await button(page, 'Continue').click()
  await page.getByText(/^No packages available for the hotel/).waitFor()
  await button(page, 'OK').click()
  await button(page, 'Select Room').click()
  await page.getByRole('heading', { name: 'Choose Rooms' }).waitFor()
  await button(page, 'Select Room').first().click()
  await button(page, 'Continue').click()

  await page.getByText('Secure Checkout').waitFor()
  await page
    .getByText(price ?? '', { exact: true })
    .filter({ visible: true })
    .first()
    .waitFor()
  await button(page, /^Select Title/).click()
  await button(page, 'Done').click()
  await button(page, /^Birthday/).click()
  await button(page, 'Confirm').click()
  await button(page, 'Book & Pay').click()
  await button(page, /^Pay$/).click()
  await page.getByText('CONFIRMED', { exact: true }).waitFor()
})
