import type { Page } from 'playwright-core'

import { press } from './pageActions'

/** Fills in the title and birthday of a stay's guest, which the profile lacks. */
export const fillInGuest = async (page: Page) => {
  for (const step of [/^Select Title/, 'Done', /^Birthday/, 'Confirm']) await press(page, step)
}
