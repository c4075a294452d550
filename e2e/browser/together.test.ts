import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { logIn } from './logIn'
import { inView, press, returnToApp, says } from './pageActions'
import { openTestEnvironment } from './testEnvironment'

const environment = openTestEnvironment()

test('an open trip shows changes and its deletion after the return to the app', async () => {
  const env = await environment
  const friend = await logIn(env, 'traveller@example.com', '/alerts')
  // A refused token is refreshed without a message.
  await env.refuse({ method: 'GET', path: '/api/social/v1/notification', status: 401 })
  await friend.reload()
  await press(friend, 'Go To Trip')
  await press(friend, "Let's travel!")
  const welcome = friend.getByText('Welcome to the Trip dashboard overview!')
  await welcome.click()
  await welcome.waitFor({ state: 'hidden' })

  const planner = await logIn(env, 'planner@example.com', '/trips')
  await press(planner, 'Close')
  await press(planner, /^Chloe’s Bachelorette Party/)
  await press(planner, 'Trip settings')
  await press(planner, /^Trip Name/)
  await planner.getByPlaceholder('ex. Las Vegas Trip 2027').fill('Party in Nashville')
  await press(planner, 'Save')
  await says(planner, 'Party in Nashville')
  await returnToApp(friend)
  await says(friend, 'Party in Nashville')

  await press(planner, 'Delete Trip')
  await press(planner, 'Confirm')
  await says(planner, /has been Deleted!/)
  await returnToApp(friend)
  await says(friend, 'This trip no longer exists.')
  await press(friend, 'OK')
  // The next invitation opens after the first was answered.
  await friend.getByText('Your suitcase is calling!').waitFor()
  await press(friend, 'Close')
  await press(friend, 'Home', 'tab')
})

test('an open circle shows that a member has left after the return to the app', async () => {
  const env = await environment
  const openCircle = async (page: Page) => {
    await press(page, /Weekend Wanderers/)
    await press(page, 'Close')
  }
  const members = (count: number) => inView(owner.getByRole('heading', { name: `Members (${count})` })).waitFor()
  const owner = await logIn(env, 'planner@example.com', '/circles')
  await openCircle(owner)
  await members(8)

  const friend = await logIn(env, 'traveller@example.com', '/circles')
  await openCircle(friend)
  await press(friend, 'Circle settings')
  await press(friend, 'Leave Circle')
  await press(friend, 'Confirm')
  await says(friend, /^You have left the Circle/)
  await returnToApp(owner)
  await members(7)
})
