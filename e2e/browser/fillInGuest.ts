import type { Page } from 'playwright-core'

import { press } from './onPage'

/** Gives the checkout of a stay what the profile doesn't know of its guest: the first title and birthday on offer. */
export const fillInGuest = async (page: Page) => {
  for (const step of [/^Select Title/, 'Done', /^Birthday/, 'Confirm']) await press(page, step)
}
