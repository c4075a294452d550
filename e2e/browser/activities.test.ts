import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { button, closed, press, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** Opens a sheet, runs `work` and waits until the sheet has closed. */
const within = async (page: Page, opener: string | RegExp, sheet: string | RegExp, work: () => Promise<void>) => {
  await press(page, opener)
  await work()
  await closed(page, sheet)
}

const goTo = (page: Page, place: string) =>
  within(page, /^Destination/, 'Destination', async () => {
    await page.getByPlaceholder(/^Enter/).pressSequentially(place)
    await page
      .getByRole('button', { name: new RegExp(`^${place}`) })
      .first()
      .press('Enter')
  })

const openRome = async () => {
  const page = await logIn(await environment, 'planner@example.com')
  await press(page, 'Activities')
  await goTo(page, 'Rome')
  await within(page, 'Select dates', 'When?', () =>
    page.getByRole('dialog').getByRole('button', { name: 'Select dates' }).press('Enter'),
  )
  await press(page, 'Search')
  await page.getByText('120 results found').waitFor()
  return page
}

const openTransfer = async () => {
  const page = await openRome()
  await press(page, 'Filter')
  await press(page, 'Tours, Sightseeing & Cruises', 'checkbox')
  await press(page, 'Show results')
  await within(page, 'Sort', /^Sort/, () => page.getByText('Price (low to high)').click())
  await page
    .getByRole('button', { name: /^Pictures of Airport Transfer/ })
    .first()
    .press('Enter')
  await page
    .getByRole('heading', { name: /^Airport Transfer/ })
    .last()
    .waitFor()
  return page
}

test('another order shows the activities of the place that the page names, also when it was not found at first', async () => {
  const env = await environment
  const page = await openRome()
  await press(page, /^Rome/)
  await goTo(page, 'Madrid')
  await env.refuse({ method: 'POST', path: '/api/activities/v2/destination', status: 500 })
  await press(page, 'Search')
  await press(page, 'OK')
  await press(page, 'Sort')
  await page.getByText('Price (low to high)').click()
  await page
    .getByRole('button', { name: /in Madrid/ })
    .first()
    .waitFor()
  assert.equal(await page.getByRole('button', { name: /in Rome/ }).count(), 0)
})

test('filters that leave nothing request the next pages, and a failed page waits for "Try again"', async () => {
  const env = await environment
  const page = await openRome()
  await env.refuse({ method: 'POST', path: '/api/activities/v1/product/search', status: 500 })
  await press(page, 'Filter')
  for (const name of ['More than 1 day', 'Art & Culture']) await page.getByRole('checkbox', { name }).click()
  await press(page, 'Close')
  await press(page, 'Try again')
  await page.getByText('None of the activities fits your filters.').waitFor()
})

test('books a transfer by air and by ship, and keeps its answers when the booking is refused at first', async () => {
  const env = await environment
  const page = await openTransfer()
  const done = () => page.getByRole('dialog').getByRole('button', { name: 'Done' }).press('Enter')
  const choose = (name: string) => page.getByRole('radio', { name }).click()

  await press(page, 'See availability')
  await press(page, 'Next')
  await within(page, 'Tour Time?', 'Select Start Time', () => page.getByRole('option').first().click())
  await press(page, 'Select')
  await press(page, 'Next Step')

  await within(page, 'Select Country', 'Select Country:', done)
  await choose('I need an airport pickup')
  await within(page, 'Arrival time', 'Arrival time', done)
  await page.getByPlaceholder('Name of arrival airline').fill('Sky Lines')
  await page.getByPlaceholder('Arrival flight number').fill('SK 610')
  const address = page.getByPlaceholder(/^E.g. 1234/)
  await address.first().fill('Terminal 3')
  await address.last().fill('Hotel Aurelia')
  await choose('I need a port drop off')
  await within(page, 'Departure date', 'Departure date', async () => {
    await page.getByRole('dialog').getByLabel('Year', { exact: true }).press('ArrowDown')
    await button(page, /^Departure date: /).waitFor({ state: 'attached' })
    await done()
  })
  await within(page, 'Boarding time', 'Boarding time', done)
  await page.getByPlaceholder('Name of cruise ship').fill('Aurora')
  await address.last().fill('Via Appia 3')
  await within(page, 'Tour language', 'Select Language:', done)

  const message = 'This ticket is sold out.'
  await env.refuse({ method: 'POST', path: '/api/bookings/v1/booking', status: 409, body: { message } })
  await press(page, 'Next step')
  await says(page, message)
  await press(page, 'OK')
  await press(page, 'Next Step')
  await press(page, 'Next step')
  await press(page, 'Book & Pay')
  await page.getByRole('button', { name: 'Pay', exact: true }).press('Enter')
  await page.getByText('Wenlow Booking Code').waitFor()
  for (const answer of ['SK 610', 'Terminal 3', 'Hotel Aurelia', 'Aurora', 'Via Appia 3'])
    await page.getByText(answer).last().waitFor()
})
