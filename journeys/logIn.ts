import type { Page } from 'playwright-core'

import { password, type Stage } from './stage'

/** A page of its own for somebody of the sample data, with the tab bar in view. */
export const logIn = async (stage: Stage, email: string, path = '/'): Promise<Page> => {
  const page = await stage.open(path)
  await page.getByText('Log in').click()
  await page.getByText('Use phone / email').click()
  await page.getByText('EMAIL', { exact: true }).click()
  await page.getByPlaceholder('Email*').fill(email)
  await page.getByPlaceholder('Password*').fill(password)
  await page.getByRole('button', { name: 'Log In' }).click()
  await page.getByRole('tab', { name: 'Trips' }).waitFor()
  return page
}
