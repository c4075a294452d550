import type { Locator, Page } from 'playwright-core'

type Role = 'button' | 'tab' | 'radio' | 'checkbox' | 'option'
/** A text is the whole name, a pattern a part of it. */
type Name = string | RegExp

/** What lies uppermost: screens further down the stack stay in the page, out of sight. */
export const inView = (what: Locator) => what.filter({ visible: true }).last()

export const button = (page: Page, name: Name, role: Role = 'button') =>
  inView(page.getByRole(role, { name, exact: true }))

/** The first of several that are in view, like the cards of a list. */
export const first = (page: Page, name: Name) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

/** Presses it once it can be pressed, and tells what was there instead when it never can. */
export const press = async (page: Page, name: Name, role?: Role) => {
  await button(page, name, role)
    .click()
    .catch(async (error: Error) => {
      const body = page.locator('body')
      error.message += `\nThe page showed: ${await body.innerText()}\nScreen readers found: ${await body.ariaSnapshot()}`
      throw error
    })
}

export const says = (page: Page, text: Name) => inView(page.getByText(text)).waitFor()

/** A sheet has slid out. */
export const closed = (page: Page, sheet: Name) =>
  page.getByRole('dialog', { name: sheet }).waitFor({ state: 'hidden' })

/** Switches to another window and back. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
