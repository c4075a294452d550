import assert from 'node:assert/strict'
import { test } from 'node:test'

import { samplePeople } from '../../mock-backend/samplePeople'
import { fillInGuest } from './fillInGuest'
import { hold } from './holdRequest'
import { logIn } from './logIn'
import { button, first, press, returnToApp, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()
const email = 'planner@example.com'

/** From a hotel deal to the checkout of its first room, with the guest's fields filled in. */
const openCheckout = async () => {
  const env = await environment
  const page = await logIn(env, email)
  await page
    .getByText(/Per Night$/)
    .first()
    .click()
  await press(page, 'Continue')
  // Cached rooms are disabled until their prices are confirmed.
  await page.getByRole('button', { name: 'Select Room', disabled: false }).waitFor()
  const rooms = await hold(page, '**/hotels/v2/hotels/**')
  await press(page, 'Select Room')
  await page.getByLabel('Loading the rooms').waitFor()
  await rooms.release()
  await first(page, 'Select Room').click()
  await press(page, 'Continue')
  await fillInGuest(page)
  return page
}

/** Each successful payment sends a confirmation. */
const payments = async () => {
  const reply = await fetch(`${(await environment).address}/dev/outbox?to=${email}`)
  const messages = (await reply.json()) as { kind: string }[]
  return messages.filter(({ kind }) => kind === 'booking-confirmation').length
}

test('a stay is paid once, though "Pay" is pressed twice and the answer is lost', async () => {
  const { refuse } = await environment
  const page = await openCheckout()
  const before = await payments()
  await refuse({ method: 'POST', path: '/api/bookings/v1/payment/*', status: 0, after: true })
  await press(page, 'Book & Pay')
  await page.getByRole('button', { name: 'Pay', exact: true }).dblclick()
  await page.getByText('CONFIRMED').waitFor()
  assert.equal((await payments()) - before, 1)

  // Back must skip the paid checkout.
  await page.goBack()
  await page.getByRole('heading', { name: 'My Trips' }).waitFor()
  await says(page, 'Your bookings without a trip')
})

test('nothing is paid until a payment succeeds, and no reload loses one', async () => {
  const { refuse } = await environment
  const page = await openCheckout()
  const before = await payments()

  await refuse({ method: 'POST', path: '/api/bookings/v1/booking/*', status: 500, times: 2 })
  await press(page, 'Book & Pay')
  await page.getByText('Payment Error').waitFor()
  await press(page, 'OK')
  await press(page, 'Book & Pay')
  await press(page, 'Pay with a card that is refused')
  await page.getByText('Your Payment Failed').waitFor()
  await page.getByText('Your Payment Failed').waitFor({ state: 'hidden' })
  await press(page, 'Book & Pay')
  await press(page, 'Cancel')
  await page.getByText('Payment cancelled by you').waitFor()
  await press(page, 'OK')
  assert.equal(await payments(), before)

  const sent = page.waitForRequest(/\/pay$/)
  await page.route(/\/pay$/, async route => {
    await route.fetch()
    await page.unroute(/\/pay$/)
    await page.reload()
  })
  await press(page, 'Book & Pay')
  await press(page, 'Pay')
  await sent
  const waiting = page.getByText('Hang tight!')
  await waiting.or(page.getByText('CONFIRMED')).first().waitFor()
  // On a slow machine the booking is confirmed before the page has loaded again.
  if (await waiting.isVisible()) await page.reload()
  await page.getByText('CONFIRMED').waitFor()
  assert.equal((await payments()) - before, 1)
})

test('an earlier booking leads to new searches, unless another one is open below it', async () => {
  const page = await logIn(await environment, email)
  // Part of the sample data, as if its payment had been interrupted.
  const payment = { bookingId: 'b1d40c6e-2f87-4a95-8e13-7c5a90f2d6b4', status: 'unknown' }
  const list = [`PAYMENT_BOOK_${samplePeople.planner.userId}`, JSON.stringify([payment])] as const
  const viewBooking = async () => {
    await page.evaluate(([key, payments]) => localStorage.setItem(key, payments), list)
    await returnToApp(page)
    await press(page, 'View Booking')
    await says(page, 'CONFIRMED')
  }
  const searches = page.getByRole('link', { name: /^(Book again|Rent a car|Find things|Book a flight)/ })
  await viewBooking()
  assert.equal(await searches.count(), 4)

  // Forgets that the payment was reported.
  await page.reload()
  await page
    .getByText(/Per Night$/)
    .first()
    .click()
  await button(page, 'Continue').waitFor()
  await viewBooking()
  assert.equal(await searches.count(), 0)
  await press(page, 'Close')
  await button(page, 'Continue').waitFor()
})
