import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const seen = (page: Page, name: string) => page.getByRole('heading', { name }).last().waitFor()

const choosePlace = async (page: Page, field: string, typed: string, place: RegExp) => {
  await press(page, field)
  await page.getByRole('dialog').getByRole('textbox').fill(typed)
  await page.getByText(place).last().click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

const amountsOf = async (page: Page) => (await page.getByText(/^\$[\d,.]+$/).allInnerTexts()).filter(Boolean)

test('a car that goes back elsewhere costs the same from its page to its confirmation', async () => {
  const { refuse } = await environment
  const page = await logIn(await environment, 'planner@example.com')
  await press(page, 'Cars')
  await page.getByText('DIFFERENT DROP-OFF').click()
  await choosePlace(page, 'Pick-up', 'Los Ang', /^Los Angeles International/)
  await choosePlace(page, 'Drop-off', 'San Fr', /^San Francisco International/)
  for (const field of [/^Select Dates/, /^Time/, /^Time$/]) {
    await press(page, field)
    await press(page, 'Done')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  await press(page, 'Search')
  const card = page.getByRole('button', { name: /or similar/ }).first()

  // Changing the order scrolls to the top, opening its sheet doesn't.
  const notice = await page.getByText('One way Car rental Information').elementHandle()
  const isAtTop = (heading: Element) => heading.getBoundingClientRect().top > 0
  for (const order of ['Price - Lowest first', 'Recommended']) {
    await page
      .getByRole('button', { name: /or similar/ })
      .nth(2)
      .scrollIntoViewIfNeeded()
    await press(page, /Sort/)
    await page.getByText(order).click({ trial: true })
    await page.waitForTimeout(500)
    assert.equal(await page.evaluate(isAtTop, notice), false)
    await page.getByText(order).click()
    await page.waitForFunction(isAtTop, notice)
  }

  // Booking is disabled until a retry has loaded the quote.
  await refuse({ method: 'GET', path: '/api/cars/v1/quote-details', status: 500 })
  await card.click()
  await press(page, 'OK')
  await press(page, 'Continue')
  await seen(page, 'Booking Summary')
  assert.ok(await page.getByRole('button', { name: 'Next steps' }).isDisabled())
  await press(page, 'Try again')
  await page.getByText('Price Summary').waitFor()
  await page.goBack()
  await seen(page, 'Car Rental Location')
  await page.goBack()

  await card.click()
  await press(page, /^Optional Equipment/)
  await press(page, 'More: Child seat')
  await press(page, 'Apply')
  await page.getByText('Child seat x 1').waitFor()
  const [total = ''] = (await amountsOf(page)).slice(-1)
  await press(page, 'Continue')
  await press(page, 'Accept & Continue')
  await page.getByText('One way Fee (Estimate)').waitFor()
  assert.equal((await amountsOf(page)).at(-1), total)
  await press(page, 'Next steps')

  await press(page, 'Select Country')
  await press(page, 'Done')
  await page.getByPlaceholder('Enter Address 1').fill('12 Ocean Ave')
  await page.getByPlaceholder('Enter City').fill('Reno')
  await page.getByPlaceholder('Enter Zip Code').fill('89501')
  await press(page, 'Select State')
  await page.getByText('Nevada', { exact: true }).click()
  await press(page, 'Done')
  await press(page, 'Book & Pay')
  await press(page, 'Pay')
  await page.getByText('Confirmed', { exact: true }).waitFor()
  await page.getByText('Child seat x 1 (Fees paid locally)').waitFor()
  assert.equal((await amountsOf(page)).at(-1), total)
})
