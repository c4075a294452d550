import { setTimeout as wait } from 'node:timers/promises'

import { isIphone } from './device.mjs'
import { findActivity, findCar, findFlight, findStay } from './searches.mjs'

// Screens and sheets that other flows don't open.

/** Opens each control's screen, takes a screenshot and goes back. */
const visit = async ({ back, press, shot }, names, role) => {
  for (const [picture, name] of Object.entries(names)) {
    await press(name, role)
    await shot(picture)
    await back()
  }
}

const hotel = async (user, { back, press, sees, shot } = user) => {
  await findStay(user)
  await visit(user, { 'stays-map': 'Map' }, 'button')
  await press('Show the tabs', 'button')
  await user.scroll(-100)
  await shot('stays-tabs')
  await sees('Trips', 'tab')
  for (let screens = 0; screens < 10; screens++) await user.scroll(800)
  await shot('stays-further')
  await press(/for 1 night/, 'button')
  await sees('Select Room', 'button')
  await visit(user, {
    'stay-about': 'Read more',
    'stay-map': 'View in a map',
    'stay-area': 'See everything in this area',
    'stay-amenities': 'See all amenities',
  })
  await press('Select Room', 'button')
  await sees('Choose Rooms')
  await press('More details')
  await shot('stay-room')
  await visit(user, { 'stay-room-pictures': 'Show the pictures in full' }, 'button')
  await back()
  await back()
  await press('Save to a trip', 'button')
  await shot('save')
  await press(/^Save to Trip Wishlist/, 'button')
  await shot('save-help')
  await press('Close', 'button')
  await shot('save-trips')
  await press('New Trip', 'button')
  await shot('save-new-trip')
}

const flights = async (user, { back, press, sees } = user) => {
  await findFlight(user)
  await sees(/per person/, 'button')
  if (isIphone && user.canSwipeBack()) throw new Error('A back swipe closes the search.')
  await visit(user, { 'flights-sort': /^Sort by/, 'flights-stops': 'Stops', 'flights-hours': 'Duration' }, 'button')
  for (const next of ['Continue', 'Review']) {
    await sees(/per person/, 'button')
    await press(/per person/, 'button')
    if (next === 'Continue') await user.shot('flights-one')
    await press(next, 'button')
  }
  await press('Select Classic', 'button')
  await sees('Your fare: Classic')
  // The notice about the return flight shows for 10 s, and its close control is above those of sheets.
  while (user.texts().some(text => text.includes('Choose a return flight'))) await wait(500)
  await visit(user, { 'flight-price': 'View price summary' })
  await press('Show Details')
  await user.shot('flight-details')
  await back()
  await press('Checkout', 'button')
  await user.shot('flight-travelers')
}

const carPages = async (user, { press, sees } = user) => {
  await findCar(user)
  await visit(user, {
    'cars-filter': 'Filter',
    'cars-sort': 'Sort',
    'cars-terms': 'Terms & Conditions',
    'cars-rate': 'Basic Rate: what it includes',
  })
  await press(/or similar/, 'button')
  await sees('Continue', 'button')
  await visit(user, {
    'car-location': 'More Details',
    'car-equipment': /^Optional Equipment/,
    'car-rules': /^Detailed Rental Information/,
  })
}

const activityPages = async (user, { press, sees } = user) => {
  await findActivity(user)
  await visit(user, { 'activities-filter': 'Filter', 'activities-sort': 'Sort' }, 'button')
  await press(/^Pictures of/, 'button')
  await sees('See availability', 'button')
  await visit(user, { 'activity-about': 'Read more', 'activity-stops': /^Show all \d stops/ }, 'button')
  await press('See availability', 'button')
  await press('Next', 'button')
  await visit(user, { 'activity-package': 'View Package Details' })
}

const people = async (user, { back, press, sees, shot, type } = user) => {
  await press('Menu', 'tab')
  await press('Personal Details', 'button')
  await visit(user, { 'edit-email': /^E-mail/, 'edit-phone': /^Phone/, 'edit-birthday': /^Birthday/ }, 'button')
  await press(/^Birthday/, 'button')
  await press(/^Birthday\*/, 'button')
  await shot('edit-birthday-wheel')
  await back()
  await sees('Save', 'button')
  await back()
  await press(/^E-mail/, 'button')
  await type('planner@example.com', 'x')
  await press('Next', 'button')
  await sees('Verify Email')
  await shot('edit-email-code')
  await back()
  await back()
  await back()
  await press('View My Profile', 'button')
  await press('Edit profile', 'button')
  await shot('profile-edit')
  await visit(user, { 'profile-photo': 'Change your photo' }, 'button')
  await back()
  await press(/^Weekend Wanderers/, 'button')
  await press('Close', 'button')
  await press('MEMBERS', 'tab')
  await press(/^Aisha/, 'button')
  await shot('profile-other')
  await visit(user, { 'profile-privacy': 'Level 1 - Minimum', 'profile-levels': 'About the levels' }, 'button')
}

const invite = async ({ press, shot }) => {
  await press('Trips', 'tab')
  await press('Close', 'button')
  await press(/Tulum Wellness Retreat/, 'button')
  await press('Close', 'button')
  await press('TRAVELERS', 'tab')
  await press('Invite Travelers', 'button')
  await shot('link-help')
  await press('Ok', 'button')
  await press('Sunday Supper Club', 'radio')
  await shot('link')
  await press('Continue', 'button')
  await press(/^Hannah/, 'checkbox')
  await shot('invite')
  await press('Review invite (1)', 'button')
  await shot('invite-review')
  await press('Confirm Invite Message', 'button')
  await shot('invite-message')
  await press('Send invite (6)', 'button')
  await shot('invited')
}

const settings = async (user, { back, press, shot } = user) => {
  await press('Trips', 'tab')
  await press('Close', 'button')
  await press(/Tulum Wellness Retreat/, 'button')
  await press('Close', 'button')
  await press('Trip settings', 'button')
  await visit(
    user,
    {
      'trip-settings-Payment Type': /^Payment Type/,
      'trip-settings-Personal Group': /^Personal Group/,
      'trip-settings-Where': /^Where are you going/,
      'trip-settings-When': /^When are you going/,
      'trip-settings-Delete': 'Delete Trip',
    },
    'button',
  )
  await back()
  await back()
  await press('Home', 'tab')
  await press('Get Started', 'button')
  await shot('captain')
}

/** Skips every item of a group plan. */
const skip = async ({ press, shot }) => {
  await press('Trips', 'tab')
  await press('Close', 'button')
  await press(/Tulum Wellness Retreat/, 'button')
  await press('Close', 'button')
  for (let help = 0; help < 2; help++) {
    await press('GROUP PLAN', 'tab')
    await press('Close', 'button')
  }
  await press('Book All Items In This Plan Now', 'button')
  await press(/^Casa Ceiba/, 'checkbox')
  await press('Continue (3)', 'button')
  for (const [kind, next] of [
    ['flight', 'Skip and go to next item'],
    ['activity', 'Skip and go to next item'],
    ['car', 'Skip and end checkout'],
  ]) {
    await shot(`plan-${kind}`)
    await press('Skip', 'button')
    await shot(`plan-skip-${kind}`)
    await press(next, 'button')
  }
  await shot('plan-skipped')
}

/** From a deal on Home to the hotel, and leaving a circle. */
const deal = async ({ back, press, scroll, sees, shot }) => {
  await scroll(700)
  await press(/for 5 night/, 'button')
  await shot('deal-dates')
  await press('Continue', 'button')
  await sees('Select Room', 'button')
  await shot('deal')
  await press('Save to a trip', 'button')
  await press(/^Save to Group Plan/, 'button')
  await press('Close', 'button')
  await shot('save-plan')
  for (let pages = 0; pages < 3; pages++) await back()
  await press('Circles', 'tab')
  await press(/^Sunday Supper/, 'button')
  await press('Close', 'button')
  await press('Circle settings', 'button')
  await press('Leave Circle', 'button')
  await shot('circle-leave')
  await press('Confirm', 'button')
  await shot('circle-left')
}

/** In the format of `flows`. */
export const visits = {
  hotel: { as: 'planner', run: hotel },
  flights: { as: 'planner', run: flights },
  cars: { as: 'planner', run: carPages },
  activities: { as: 'planner', run: activityPages },
  people: { as: 'planner', run: people },
  invite: { as: 'planner', run: invite },
  settings: { as: 'planner', run: settings },
  skip: { as: 'planner', run: skip },
  deal: { as: 'planner', run: deal },
}
