import type { BrowserContextOptions, Page } from 'playwright-core'

import { password, type TestEnvironment } from './testEnvironment'

type SignIn = Exclude<BrowserContextOptions['storageState'], string | undefined>

// Typing takes seconds, so each file logs in once per user. Other stored data is dropped, so that each test starts
// fresh.
const signIns = new Map<string, SignIn>()

const signInOf = async (page: Page): Promise<SignIn> => {
  const { origins } = await page.context().storageState()
  const isOurs = ({ name }: { name: string }) => name.startsWith('CognitoIdentityServiceProvider')
  return { cookies: [], origins: origins.map(one => ({ ...one, localStorage: one.localStorage.filter(isOurs) })) }
}

/** A new page with a sample user logged in and the tab bar visible. */
export const logIn = async (env: TestEnvironment, email: string, path = '/'): Promise<Page> => {
  const page = await env.open(path, { storageState: signIns.get(email) })
  const tab = page.getByRole('tab', { name: 'Trips' })
  const start = page.getByRole('button', { name: 'Log in', exact: true })
  await tab.or(start).waitFor()
  // Another test may have ended the session.
  if (await start.isVisible()) {
    await start.click()
    await page.getByText('Use phone / email').click()
    await page.getByText('EMAIL', { exact: true }).click()
    await page.getByPlaceholder('Email*').fill(email)
    await page.getByPlaceholder('Password*').fill(password)
    await page.getByRole('button', { name: 'Log In', exact: true }).click()
    await tab.waitFor()
    signIns.set(email, await signInOf(page))
  }
  return page
}
