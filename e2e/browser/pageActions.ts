import type { Locator, Page } from 'playwright-core'

type Role = 'button' | 'tab' | 'radio' | 'checkbox' | 'option'
/** A string matches the whole name, a pattern a part of it. */
type Name = string | RegExp

/** The topmost match: screens below the current one stay in the page, hidden. */
export const inView = (what: Locator) => what.filter({ visible: true }).last()

export const button = (page: Page, name: Name, role: Role = 'button') =>
  inView(page.getByRole(role, { name, exact: true }))

/** The first visible match, such as a list's first card. */
export const first = (page: Page, name: Name) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

/** A timeout reports what the page showed instead. */
const reporting = (page: Page, action: Promise<void>) =>
  action.catch(async (error: Error) => {
    const body = page.locator('body')
    error.message += `\nThe page showed: ${await body.innerText()}\nScreen readers found: ${await body.ariaSnapshot()}`
    throw error
  })

/** Presses an element once it is enabled. */
export const press = (page: Page, name: Name, role?: Role) => reporting(page, button(page, name, role).click())

export const says = (page: Page, text: Name) => reporting(page, inView(page.getByText(text)).waitFor())

/** Resolves when a sheet has closed. */
export const closed = (page: Page, sheet: Name) =>
  page.getByRole('dialog', { name: sheet }).waitFor({ state: 'hidden' })

/** Simulates switching to another window and back. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
