import type { Page } from 'playwright-core'

import { closed, press } from './pageActions'

/** Chooses a city's first airport. */
export const findCity = async (page: Page, field: string, city: string) => {
  await press(page, field)
  await page.getByPlaceholder(/^Enter/).pressSequentially(city)
  await page
    .getByRole('dialog')
    .getByRole('button', { name: new RegExp(`^${city}`) })
    .first()
    .click()
  await closed(page, field)
}
