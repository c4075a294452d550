import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { button, inView, press, returnToApp, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

const tab = (page: Page, name: string | RegExp) => press(page, name, 'tab')

const openCircle = async (page: Page, name: string) => {
  await tab(page, 'Circles')
  await inView(page.getByText(name, { exact: true })).click()
  await button(page, 'Circle settings').waitFor()
}

/** Toasts above the explainer have a close control as well. */
const closeExplainer = (page: Page) =>
  page.locator('[aria-modal=true]').getByRole('button', { name: 'Close', exact: true }).last().click()

test('two people share a circle from its making to its end', async () => {
  const env = await environment
  const theo = await logIn(env, 'traveller@example.com')
  await tab(theo, 'Alerts')
  const nina = await logIn(env, 'new@example.com')
  await tab(nina, 'Circles')
  await press(nina, 'Create Circle')
  await nina.getByPlaceholder('Circle name (ex: My family)').fill('Lake & Trip')
  await says(nina, /No special characters allowed/)
  await nina.getByPlaceholder('Circle name (ex: My family)').fill('Lake Trip')
  await press(nina, 'Next')

  // The circle is created but the response is lost; a second attempt must not create another one.
  await env.refuse({ method: 'POST', path: '/api/social/v1/circles', status: 0, after: true })
  await press(nina, 'Skip & Create Circle')
  await says(nina, 'Add Circle members')
  await nina.goBack()
  await press(nina, 'Skip & Create Circle')
  await press(nina, 'Add from contacts')

  await press(nina, 'Add a contact')
  await nina.getByPlaceholder('Name', { exact: true }).fill('Theo')
  await inView(nina.getByPlaceholder('Email')).fill('traveller@example.com')
  await press(nina, 'Add contact to list')
  await says(nina, 'New contact added to Circle invite.')
  // Enter instead of a click, since the toast covers the button.
  await button(nina, 'Done').press('Enter')
  await tab(nina, 'PHONE CONTACTS')
  await inView(nina.getByText('Ann Fields')).click()
  await press(nina, 'Review invite list')
  // A contact that isn't saved to the account exists in this invitation only.
  await button(nina, 'Edit Ann Fields').press('Enter')
  await inView(nina.getByPlaceholder('Email')).fill('ann@example.com')
  await press(nina, 'Save')
  await press(nina, 'Review invite list')
  await says(nina, /ann@example\.com/)
  await press(nina, 'Confirm message')
  await env.refuse({
    method: 'POST',
    path: '/api/social/v1/circles-invitations',
    status: 409,
    body: { error: { message: ['Not today.'] } },
  })
  await press(nina, 'Send invites (2)')
  await says(nina, 'Not today.')
  await press(nina, 'OK')
  await press(nina, 'Send invites (2)')
  await says(nina, 'Great job!')
  // As on a rotated phone: the buttons must stay within reach.
  await nina.setViewportSize({ width: 844, height: 390 })
  await press(nina, 'Manage this Circle')
  await nina.setViewportSize({ width: 390, height: 844 })
  await closeExplainer(nina)
  await says(nina, '2 Pending Invites')

  // The alerts list updates while it is open.
  await button(theo, 'Accept').waitFor()
  await tab(theo, 'Home')
  await says(theo, 'You have a Circle invite!')
  await env.refuse({ method: 'POST', path: '/api/social/v1/circles-invitations/accept/*', status: 500 })
  await press(theo, 'Accept')
  await press(theo, 'OK')
  await press(theo, 'Accept')
  await inView(theo.getByText('You have a Circle invite!')).waitFor({ state: 'detached' })
  await openCircle(theo, 'Lake Trip')
  await closeExplainer(theo)
  await says(theo, 'Members (3)')

  await nina.goBack()
  await says(nina, '2 members')
  assert.equal(await nina.getByRole('group', { name: 'Lake Trip' }).count(), 1)
  await openCircle(nina, 'Lake Trip')
  await tab(nina, 'MEMBERS')
  await tab(nina, 'INVITED (1)')
  await press(nina, 'Resend invite(s)')
  await says(nina, 'We sent your invite(s)!')
  await tab(nina, /^MEMBERS$/)
  await press(nina, 'Edit')
  await press(nina, 'Theo Traveller', 'radio')
  await press(nina, 'Remove')
  await press(nina, 'Remove')
  await says(nina, 'Removed contact(s) from Circle.')

  // A removed member is told so in the alerts and on the circle's open page.
  await theo.goBack()
  await tab(theo, 'Alerts')
  await says(theo, 'If this was an error please reach out to the Circle owner.')
  await tab(theo, 'Circles')
  await says(theo, 'Sunday Supper Club')
  await theo.waitForFunction(() => !document.body.innerText.includes('Lake Trip'))

  await press(nina, 'Circle settings')
  await press(nina, 'Delete Circle')
  await press(nina, 'Confirm')
  await says(nina, 'You have deleted the Circle:')
  await says(nina, 'Create your first Circle')
})

test('an answer in the alerts shows in every window', async () => {
  const env = await environment
  const [one, other] = [await logIn(env, 'planner@example.com'), await logIn(env, 'planner@example.com')]
  for (const page of [one, other]) {
    await tab(page, 'Alerts')
    await page.getByRole('button', { name: 'Decline' }).last().waitFor()
  }
  await press(one, 'Decline')
  await says(one, 'Declined Invite')
  await returnToApp(other)
  await says(other, 'Declined Invite')
  assert.equal(await other.getByRole('button', { name: 'Accept' }).filter({ visible: true }).count(), 0)
})
