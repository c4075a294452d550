import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import type { FlightSearchRequest } from '../../src/services/records/flights'
import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first()
const closed = (page: Page, sheet: string) => page.getByRole('dialog', { name: sheet }).waitFor({ state: 'hidden' })

const find = async (page: Page, field: string, city: string) => {
  await button(page, field).click()
  await page.getByPlaceholder(/^Enter/).pressSequentially(city)
  await button(page, new RegExp(`^${city}`)).click()
  await closed(page, field)
}

/** The earlier legs' results stay on the page, out of sight. */
const flight = (page: Page, index: number) =>
  page
    .getByRole('button', { name: /per person/ })
    .filter({ visible: true })
    .nth(index)

const choose = async (page: Page, index: number, name: string) => {
  await flight(page, index).click()
  await button(page, name).click()
}

test('flights are ordered, narrowed and chosen leg by leg, and a step back opens the choice again', async () => {
  const page = await logIn(await stagePromise, 'planner@example.com')
  const searches: FlightSearchRequest[] = []
  page.on('request', request => {
    if (/flight\/(search|revalidate)$/.test(request.url())) searches.push(request.postDataJSON() as FlightSearchRequest)
  })
  await button(page, 'Flights').click()
  await find(page, 'Where from?', 'New York')
  await find(page, 'Where to?', 'London')
  await button(page, 'Select dates').click()
  await button(page, 'Done').click()
  await closed(page, 'When?')
  await button(page, 'Search').click()
  await page.getByText('300 flights found').waitFor()

  await button(page, /^Sort by/).click()
  await page.getByRole('option', { name: 'Cheapest' }).click()
  await button(page, 'Done').click()
  await closed(page, 'Sort By')
  assert.match((await flight(page, 0).textContent()) ?? '', /^Cheapest/)
  await button(page, 'Stops').click()
  await page.getByRole('checkbox', { name: /^1 stop/ }).click()
  await button(page, 'Done').click()
  await closed(page, 'Stops')
  assert.doesNotMatch((await flight(page, 0).textContent()) ?? '', /1 stop/)

  const notice = page.getByText('Flight to London selected. Choose a return flight.')
  await choose(page, 0, 'Continue')
  await notice.waitFor()
  await page.goBack()
  await notice.waitFor({ state: 'hidden' })
  await choose(page, 1, 'Continue')
  await notice.waitFor()
  await Promise.all([page.waitForResponse(/flight\/revalidate$/), choose(page, 0, 'Review')])

  const chosen = searches.map(({ legs }) => legs.map(({ selectedFlights = [] }) => selectedFlights[0]?.flightNumber))
  const [, first, second, checked] = chosen
  assert.equal(chosen.length, 4)
  assert.notEqual(first?.[0], second?.[0])
  assert.equal(second?.[1], undefined)
  assert.equal(checked?.[0], second?.[0])
  assert.ok(checked?.[1])
})
