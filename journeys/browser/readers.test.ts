import assert from 'node:assert/strict'
import { test } from 'node:test'

import axe from 'axe-core'
import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { openStage } from './stage'

const stagePromise = openStage()

const rules = {
  // The brand's colours are given.
  'color-contrast': { enabled: false },
  // Runs texts together that stand apart.
  'label-content-name-mismatch': { enabled: false },
}

/** What people who use a screen reader would stumble over on the page as it stands. */
const faultsOf = async (page: Page) => {
  await page.evaluate(axe.source)
  return page.evaluate(async given => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({ rules: given })
    return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`))
  }, rules)
}

test('the main screens and sheets tell people who cannot see them what they hold', async () => {
  const page = await logIn(await stagePromise, 'planner@example.com')
  const inView = (name: string | RegExp, role: 'button' | 'tab' | 'heading' = 'button') =>
    page.getByRole(role, { name }).filter({ visible: true })
  const press = (name: string | RegExp) => inView(name).last().click()
  const faults: Record<string, string[]> = {}
  const read = async (screen: string) => {
    // A sheet takes as long to come in, and a busy machine longer.
    await page.waitForTimeout(400)
    await page.waitForFunction(() =>
      [...document.querySelectorAll('[aria-modal]')].every(({ role, ariaHidden }) => role || ariaHidden),
    )
    const found = await faultsOf(page)
    if (found.length) faults[screen] = found
  }

  await inView(/^Hey Paula!/, 'heading').waitFor()
  await read('Home')
  for (const tab of ['Themes', 'Circles', 'Alerts', 'Menu']) {
    await inView(tab, 'tab').click()
    await read(tab)
  }
  await inView('Trips', 'tab').click()
  // Invitations open by themselves.
  await inView('Close').waitFor()
  await read('Trips')
  await press('Close')
  await press('Tulum Wellness Retreat')
  await press('Close')
  await read('a trip')

  await page.goBack()
  await inView('Home', 'tab').click()
  await press('Stays')
  await press('Destination')
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await press(/^Rome/)
  await press(/^Select dates/)
  await read('the calendar')
  await press('Select dates')
  await press(/^Rooms & Guests/)
  await press('More: Children')
  await press('Apply')
  await read('a child without an age')
  await press('Fewer: Children')
  await press('Apply')
  await press('Search')
  await inView(/for 1 night/)
    .first()
    .waitFor()
  await read('stays')
  await inView(/for 1 night/)
    .first()
    .click()
  await inView('Select Room').waitFor()
  await read('a stay')
  await press('Select Room')
  await inView('Choose Rooms', 'heading').waitFor()
  await read('its rooms')
  await inView('Select Room').first().click()
  await press('Continue')
  await inView('Book & Pay').waitFor()
  await press('Select Title')
  await read('a list')
  await press('Done')
  await press(/^Birthday/)
  await read('a wheel')
  await press('Confirm')
  await read('the checkout')
  assert.deepEqual(faults, {})
})
