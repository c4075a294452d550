import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { button, first } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

/** The focused element and its vertical position in the page. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement as HTMLElement
    let place = element.getBoundingClientRect().top
    for (let around = element.parentElement; around; around = around.parentElement) place += around.scrollTop
    return { name: element.ariaLabel ?? element.innerText, place }
  })

test('Tab reaches the last of many stays in the order that is seen, and Back returns to it', async () => {
  const page = await logIn(await environment, 'planner@example.com')
  await button(page, 'Stays').press('Enter')
  await button(page, /^Destination/).press('Enter')
  await page.getByPlaceholder(/^Enter/).fill('Rome')
  await first(page, /^Rome/).press('Enter')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await button(page, 'Search').press('Enter')

  const heading = page.getByRole('heading', { name: /stays found$/ })
  await heading.and(page.locator(':focus')).waitFor()
  const count = Number.parseInt(await heading.innerText())
  assert.ok(count > 100)
  assert.equal(await page.title(), `${count} stays found – Wenlow`)

  const places: number[] = []
  let last = ''
  while (places.length < count) {
    // The next page may still be loading.
    await page.getByRole('progressbar').filter({ visible: true }).waitFor({ state: 'hidden' })
    await page.keyboard.press('Tab')
    const { name, place } = await focused(page)
    assert.ok(name, `The keyboard has left the list after ${places.length} stays, the last of them ${last}.`)
    if (!/for 1 night\(s\)/.test(name)) continue
    places.push(place)
    last = name
  }
  assert.deepEqual(
    places,
    [...places].sort((one, other) => one - other),
  )

  await page.keyboard.press('Enter')
  await button(page, 'Select Room').waitFor()
  await page.goBack()
  await page.waitForFunction(name => (document.activeElement as HTMLElement).innerText === name, last)
})
