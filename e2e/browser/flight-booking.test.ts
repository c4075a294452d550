import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import type { BookingEnvelope } from '../../src/services/records/bookings'
import { findCity } from './findCity'
import { logIn } from './logIn'
import { button, closed, first, press, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** Adds a child or infant of the lowest age. */
const addYoung = async (page: Page, kind: string) => {
  await press(page, `More: ${kind}`)
  await press(page, /^Select age/)
  await page.getByRole('option').first().click()
  await press(page, 'Done')
  await page.getByRole('listbox').waitFor({ state: 'hidden' })
}

const fillInTraveler = async (page: Page, type: string, index: number, name: string) => {
  await page
    .getByRole('button', { name: new RegExp(type) })
    .filter({ visible: true })
    .nth(index)
    .click()
  await page.getByPlaceholder('First name').fill(name)
  await page.getByPlaceholder('Last name').fill('Planner')
  await press(page, /^Gender/)
  await press(page, 'Female', 'option')
  await closed(page, 'Gender')
  await press(page, /^Birthday/)
  await press(page, 'Confirm')
  await closed(page, 'Birthday')
  await press(page, 'Done')
  await page.getByText(`${name} Planner`).waitFor()
}

const fillInCard = async (page: Page) => {
  const card = {
    'CARD NUMBER': '4111111111111111',
    EXPIRY: '03/30',
    'CVC/CCV': '737',
    'Card Holder Name': 'Paula Planner',
    'Enter Address': '1 Main Street',
    City: 'Chicago',
    'Zip Code': '60601',
  }
  for (const [label, text] of Object.entries(card)) await page.getByLabel(label).fill(text)
  for (const list of ['Select Country', 'Select State']) {
    await press(page, list)
    await press(page, 'Done')
    await page.getByRole('listbox').waitFor({ state: 'hidden' })
  }
}

test('a family books a fare once and gets the airlines’ references', async () => {
  const { refuse } = await environment
  const page = await logIn(await environment, 'planner@example.com')
  await press(page, 'Flights')
  await findCity(page, 'Where from?', 'Chicago')
  await findCity(page, 'Where to?', 'London')
  await press(page, 'Select dates')
  await press(page, 'Done')
  await closed(page, 'When?')
  await press(page, /^Travelers/)
  await press(page, 'More: Adults')
  await addYoung(page, 'Children / Youths')
  await addYoung(page, 'Infants')
  await press(page, 'Apply')
  await closed(page, 'Travelers')
  await press(page, 'Search')
  for (const next of ['Continue', 'Review']) {
    await first(page, /per person/).click()
    await press(page, next)
    await closed(page, 'Flight details')
  }
  await press(page, 'Select Classic')
  await page.getByText('Your fare: Classic').waitFor()
  await press(page, 'Checkout')

  // Infants are listed after children, whatever their order in the request.
  for (const [index, name] of ['Paula', 'Peter'].entries()) await fillInTraveler(page, 'Adult', index, name)
  await fillInTraveler(page, 'Child', 0, 'Pia')
  await fillInTraveler(page, 'Infant', 0, 'Ben')

  const orders: BookingEnvelope[] = []
  page.on('request', request => {
    if (/v1\/booking$/.test(request.url())) orders.push(request.postDataJSON() as BookingEnvelope)
  })
  await button(page, 'Continue').dblclick()
  await says(page, 'The fine print')

  const [order] = orders
  assert.equal(orders.length, 1)
  assert.deepEqual(
    order?.BookingTravelers?.map(({ GivenName, Type, IsPrimary }) => [GivenName, Type, IsPrimary]),
    [
      ['Paula', 0, true],
      ['Peter', 0, false],
      ['Pia', 1, false],
      ['Ben', 2, false],
    ],
  )
  await refuse({ method: 'POST', path: '/api/bookings/v1/payment/*', status: 0, after: true })
  await press(page, 'Book & Pay')
  // The disabled button names the reason.
  await button(page, 'Pay').press('Enter')
  await page.getByText('Please fill all the fields').waitFor()
  await press(page, 'OK')
  await fillInCard(page)
  await button(page, 'Pay').dblclick()
  await page.getByText('Confirmed', { exact: true }).waitFor()
  const references = await page.getByText(/^Airline reference: \w{6}$/).count()
  assert.equal(references, 2)

  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
})
