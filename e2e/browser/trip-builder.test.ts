import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { hold } from './holdRequest'
import { logIn } from './logIn'
import { button, closed, press } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()
const tripsPath = '/api/trips/v1/trips'

// Screens below the current one stay in the page, hidden.
const field = (page: Page, name: string) => page.getByPlaceholder(name).filter({ visible: true })
const next = async (page: Page, question: string) => {
  await press(page, 'Next')
  await page.getByText(question).filter({ visible: true }).waitFor()
}
const sentTrips = (page: Page) => {
  const calls: { method: string; body: Record<string, unknown> }[] = []
  page.on('request', request => {
    if (!request.url().endsWith(tripsPath) || !['POST', 'PUT'].includes(request.method())) return
    calls.push({ method: request.method(), body: request.postDataJSON() })
  })
  return calls
}

const openTripBuilder = async (page: Page) => {
  await press(page, 'Plan a new trip')
  await page.getByText('How many travelers are you planning this trip for?').waitFor()
}

// Opens once per device.
const closeExplanation = async (page: Page) => {
  await page.getByText('How Trip Builder Works').waitFor()
  await page.goBack()
  await page.getByText('How Trip Builder Works').waitFor({ state: 'detached' })
}

const answerAlone = async (page: Page, name: string) => {
  await press(page, /Just myself$/, 'radio')
  await next(page, 'Which travel options')
  await press(page, "I don't know", 'radio')
  await next(page, 'Give your trip a name')
  await field(page, 'ex. Las Vegas Trip 2027').fill(name)
  await next(page, 'Where are you going?')
  for (const unknown of await page.getByRole('radio', { name: "I don't know yet" }).all()) await unknown.click()
  await next(page, 'What is your estimated budget?')
  await press(page, "I don't know yet", 'radio')
}

test('plans a trip with cover, destination, dates and budget for a group, whose members are invited once', async () => {
  const env = await environment
  const page = await logIn(env, 'new@example.com', '/trips')
  const sent = sentTrips(page)
  await openTripBuilder(page)
  await closeExplanation(page)
  await press(page, /Small sized group$/, 'radio')
  await next(page, 'How will the group pay for this?')
  await press(page, 'I am paying for everyone', 'radio')
  await next(page, 'How many travelers are you personally paying for?')
  for (let count = 1; count < 10; count++) await press(page, 'More: Adults')
  await page.getByText('over 9 people').waitFor()
  await press(page, 'Fewer: Adults')
  await next(page, 'Which travel options')
  await press(page, 'Flight', 'checkbox')
  await press(page, 'Stay', 'checkbox')
  await next(page, 'Give your trip a name')

  await field(page, 'ex. Las Vegas Trip 2027').fill('Lisbon with friends')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose a cover photo')
  await (await chooser).setFiles(join(__dirname, '../../assets/pictures/Class-trip.webp'))
  await page.getByLabel('Photo 1').waitFor()
  await press(page, 'Next')
  await press(page, 'Choose')
  await press(page, 'Save')
  await page.getByText('Give your trip a name').filter({ visible: true }).waitFor()
  assert.equal(await field(page, 'ex. Las Vegas Trip 2027').inputValue(), 'Lisbon with friends')
  await env.refuse({ method: 'PUT', path: '/photos/*', status: 0, after: true })
  await next(page, 'Where are you going?')

  await press(page, 'Enter destination or event address')
  await page.getByRole('dialog').getByPlaceholder('Enter destination or event address').fill('Lisbon')
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Portugal/ })
    .first()
    .click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await press(page, 'Select dates')
  await page.getByRole('dialog').getByRole('button', { name: 'Select dates' }).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await next(page, 'What is your estimated budget?')
  await press(page, 'Comfortable', 'radio')
  await press(page, 'Create Trip')

  await page.getByRole('heading', { name: 'Lisbon with friends' }).waitFor()
  assert.deepEqual(
    sent.map(({ method }) => method),
    ['POST', 'PUT'],
  )
  const trip = sent[1]!.body
  assert.match(String(trip.coverImage), /^trips\//)
  assert.match(String(trip.startDate), /^\d{4}-\d\d-\d\d$/)
  assert.equal((trip.location as { name: string }).name, 'Lisbon')
  assert.deepEqual(trip.setting, {
    GroupType: 2,
    GroupPayType: 2,
    TravelOptions: [2, 1],
    BudgetType: 2,
    AdultsCount: 9,
    ChildrenCount: null,
    IsOwnerGoing: true,
  })

  // The invitation to the planner's first circle is also the one to the trip.
  await press(page, 'TRAVELERS', 'tab')
  await press(page, 'Invite Travelers')
  await press(page, 'Ok')
  await press(page, 'Add Travelers')
  await press(page, 'PHONE', 'tab')
  for (const friend of [/^Ann Fields/, /^Zoë/]) await press(page, friend, 'checkbox')
  await press(page, 'Review invites (2)')
  await press(page, 'Confirm Invite Message')
  await press(page, 'Yes')
  await page.getByPlaceholder('Enter circle name').fill('Lisbon')
  await press(page, 'Create')
  await press(page, 'Send invites (2)')
  await page.getByText('Successfully invited travelers').waitFor()
  const messages = (await (await fetch(`${env.address}/dev/outbox`)).json()) as { to: string }[]
  assert.deepEqual(messages.map(({ to }) => to).sort(), ['ann.fields@example.com', 'zoe@example.com'])
})

test('makes one trip, however often its writing fails or is asked for', async () => {
  const env = await environment
  const page = await logIn(await environment, 'new@example.com', '/trips')
  const sent = sentTrips(page)
  await openTripBuilder(page)
  await closeExplanation(page)
  await answerAlone(page, 'Quiet week')
  await env.refuse({ method: 'POST', path: tripsPath, status: 500, body: { message: 'No trips today.' } })
  // The trip is created but the response is lost; the app has to find it.
  await env.refuse({ method: 'POST', path: tripsPath, status: 0, after: true })
  await env.refuse({ method: 'PUT', path: tripsPath, status: 500, body: { message: 'Half a trip only.' } })
  for (const failure of ['No trips today.', 'Half a trip only.']) {
    await press(page, 'Create Trip')
    await page.getByText(failure).waitFor()
    await press(page, 'OK')
  }
  const writing = await hold(page, `**${tripsPath}`, call => call.method() === 'PUT')
  await press(page, 'Create Trip')
  await writing.requested
  // Going back can't cancel a running request.
  await page.goBack()
  await page.getByText('Where are you going?').filter({ visible: true }).waitFor()
  assert.equal(await page.getByRole('button', { name: 'Cancel this trip' }).filter({ visible: true }).count(), 0)
  await writing.release()
  await page.getByRole('heading', { name: 'Quiet week' }).waitFor()
  assert.deepEqual(
    sent.map(({ method }) => method),
    ['POST', 'POST', 'PUT', 'PUT'],
  )
  assert.equal(sent[2]!.body.id, sent[3]!.body.id)

  // Leaving by Back discards the draft.
  await page.goBack()
  await openTripBuilder(page)
  await press(page, /Just myself$/, 'radio')
  await next(page, 'Which travel options')
  await page.goBack()
  await page.getByText('How many travelers').filter({ visible: true }).waitFor()
  await page.goBack()
  await openTripBuilder(page)
  await answerAlone(page, 'Another week')
  await press(page, 'Create Trip')
  await page.getByRole('heading', { name: 'Another week' }).waitFor()
  assert.notEqual(sent.at(-1)!.body.id, sent[3]!.body.id)
  await page.goBack()
  await page.getByText('Quiet week').filter({ visible: true }).waitFor()
  assert.equal(await page.getByText('Quiet week').filter({ visible: true }).count(), 1)
})

test('opens again for a trip whose creation was interrupted, but not while its answers are sent', async () => {
  const page = await logIn(await environment, 'new@example.com', '/trips')
  const interrupt = async () => {
    await answerAlone(page, 'Interrupted week')
    const writing = await hold(page, `**${tripsPath}`, call => call.method() === 'PUT')
    await press(page, 'Create Trip')
    await writing.requested
  }
  const reopen = async () => {
    await page.reload()
    await press(page, /^Interrupted week/)
    await page.getByText('How many travelers are you planning this trip for?').waitFor()
  }
  await openTripBuilder(page)
  await closeExplanation(page)
  await interrupt()
  for (const below of ['Where are you', 'Give your trip', 'Which travel options', 'How many travelers', 'My Trips']) {
    await page.goBack()
    await page.getByText(below).filter({ visible: true }).waitFor()
  }
  await press(page, /^Interrupted week/)
  await press(page, 'TRAVELERS', 'tab')
  await button(page, 'Invite Travelers').waitFor()
  await reopen()
  await interrupt()
  await reopen()
})

test('leaves the trip selected from whose invitations it was opened', async () => {
  const page = await logIn(await environment, 'planner@example.com', '/trips')
  await press(page, 'Close')
  await press(page, /^Long Weekend in Charleston/)
  await press(page, 'TRAVELERS', 'tab')
  await press(page, 'Invite Travelers')
  await press(page, 'Go To Linked Circle')
  await page.getByRole('dialog', { name: 'How Wenlow Circles work' }).getByRole('button', { name: 'Close' }).click()
  await closed(page, 'How Wenlow Circles work')
  await press(page, 'TRIPS', 'tab')
  await openTripBuilder(page)
  await closeExplanation(page)
  await answerAlone(page, 'Another week')
  await press(page, 'Create Trip')
  await page.getByText('Another week').filter({ visible: true }).waitFor()
  await page.goBack()
  await press(page, /^Hannah Brooks/, 'checkbox')
  await press(page, 'Review invite (1)')
  await press(page, 'Confirm Invite Message')
  await button(page, 'Send invite (1)').waitFor()
  assert.match(await page.getByRole('textbox').inputValue(), /“Long Weekend in Charleston”/)
})
