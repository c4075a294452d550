import assert from 'node:assert/strict'
import { test } from 'node:test'

import axe from 'axe-core'
import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { button, first, inView, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const rules = {
  // The brand's colours are fixed.
  'color-contrast': { enabled: false },
  // It joins separate texts.
  'label-content-name-mismatch': { enabled: false },
}

/** Accessibility violations of the current page. */
const faultsOf = async (page: Page) => {
  await page.evaluate(axe.source)
  return page.evaluate(async given => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({ rules: given })
    return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`))
  }, rules)
}

test('the main screens and sheets tell people who cannot see them what they hold', async () => {
  const page = await logIn(await environment, 'planner@example.com')
  const faults: Record<string, string[]> = {}
  const read = async (screen: string) => {
    // Waits for the sheet's animation.
    await page.waitForTimeout(400)
    await page.waitForFunction(() =>
      [...document.querySelectorAll('[aria-modal]')].every(({ role, ariaHidden }) => role || ariaHidden),
    )
    const found = await faultsOf(page)
    if (found.length) faults[screen] = found
  }

  await inView(page.getByRole('heading', { name: /^Hey Paula!/ })).waitFor()
  await read('Home')
  for (const tab of ['Themes', 'Circles', 'Alerts', 'Menu']) {
    await press(page, tab, 'tab')
    await read(tab)
  }
  await press(page, 'Trips', 'tab')
  // Invitations open without a press.
  await button(page, 'Close').waitFor()
  await read('Trips')
  await press(page, 'Close')
  await press(page, /^Tulum Wellness Retreat/)
  await press(page, 'Close')
  await read('a trip')

  await page.goBack()
  await press(page, 'Home', 'tab')
  await press(page, 'Stays')
  await press(page, /^Destination/)
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await press(page, /^Rome/)
  await press(page, /^Select dates/)
  await read('the calendar')
  await press(page, 'Select dates')
  await press(page, /^Rooms & Guests/)
  await press(page, 'More: Children')
  await press(page, 'Apply')
  await read('a child without an age')
  await press(page, 'Fewer: Children')
  await press(page, 'Apply')
  await press(page, 'Search')
  await first(page, /for 1 night/).waitFor()
  await read('stays')
  await first(page, /for 1 night/).click()
  await button(page, 'Select Room').waitFor()
  await read('a stay')
  await press(page, 'Select Room')
  await inView(page.getByRole('heading', { name: 'Choose Rooms' })).waitFor()
  await read('its rooms')
  await first(page, 'Select Room').click()
  await press(page, 'Continue')
  await button(page, 'Book & Pay').waitFor()
  await press(page, /^Select Title/)
  await read('a list')
  await press(page, 'Done')
  await press(page, /^Birthday/)
  await read('a wheel')
  await press(page, 'Confirm')
  await read('the checkout')
  assert.deepEqual(faults, {})
})
