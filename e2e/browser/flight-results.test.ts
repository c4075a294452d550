import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import type { FlightSearchRequest } from '../../src/services/records/flights'
import { findCity } from './findCity'
import { logIn } from './logIn'
import { closed, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** Results of earlier legs stay in the page, hidden. */
const flight = (page: Page, index: number) =>
  page
    .getByRole('button', { name: /per person/ })
    .filter({ visible: true })
    .nth(index)

const choose = async (page: Page, index: number, name: string) => {
  await flight(page, index).click()
  await press(page, name)
}

test('flights are ordered, narrowed and chosen leg by leg, and a step back opens the choice again', async () => {
  const page = await logIn(await environment, 'planner@example.com')
  const searches: FlightSearchRequest[] = []
  page.on('request', request => {
    if (/flight\/(search|revalidate)$/.test(request.url())) searches.push(request.postDataJSON() as FlightSearchRequest)
  })
  await press(page, 'Flights')
  await findCity(page, 'Where from?', 'New York')
  await findCity(page, 'Where to?', 'London')
  await press(page, 'Select dates')
  await press(page, 'Done')
  await closed(page, 'When?')
  await press(page, 'Search')
  await page.getByText('300 flights found').waitFor()

  await press(page, /^Sort by/)
  await press(page, 'Cheapest', 'option')
  await press(page, 'Done')
  await closed(page, 'Sort By')
  assert.match((await flight(page, 0).textContent()) ?? '', /^Cheapest/)
  await press(page, 'Stops')
  await press(page, /^1 stop/, 'checkbox')
  await press(page, 'Done')
  await closed(page, 'Stops')
  assert.doesNotMatch((await flight(page, 0).textContent()) ?? '', /1 stop/)

  const notice = page.getByText('Flight to London selected. Choose a return flight.')
  await choose(page, 0, 'Continue')
  await notice.waitFor()
  await page.goBack()
  // By itself it would stay for 10 seconds.
  await notice.waitFor({ state: 'hidden', timeout: 7000 })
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
