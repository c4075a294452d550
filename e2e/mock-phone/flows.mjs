import { isIphone } from './device.mjs'
import { chooseRome, findActivity, findCar, findFlight, findStay, takeFirst } from './searches.mjs'
import { visits } from './visits.mjs'

// The main flows. `shot` waits until the screen has stopped changing, and saves a screenshot if the run has a folder
// for them.

/** Makes the app pay in the payment provider's native sheet. */
const CLIENT_KEY = 'test_ABCDEFGH12345678'

const pay = async ({ press, sees, shot }, kind, done = 'Confirmed') => {
  await press('Book & Pay', 'button')
  await shot(`${kind}-pay`)
  await press('Pay', 'button')
  await sees(done)
  await shot(`${kind}-paid`)
}
const fillInGuest = async user => {
  await takeFirst(user, /^Select Title/)
  await user.press(/^Birthday/, 'button')
  await user.press('Confirm', 'button')
}
const fillInAddress = async ({ type }, fields) => {
  for (const [field, text] of Object.entries(fields)) await type(field, text)
}

const chooseRoom = async (user, { press, sees, shot } = user) => {
  await press(/for 1 night/, 'button')
  await sees('Select Room', 'button')
  await shot('stay')
  await press('Select Room', 'button')
  await sees('Choose Rooms')
  await shot('stay-rooms')
  await press('Select Room', 'button')
  await press('Continue', 'button')
  await sees('Book & Pay', 'button')
  await shot('stay-checkout')
  await fillInGuest(user)
}
const stay = async user => {
  await findStay(user)
  await chooseRoom(user)
  await pay(user, 'stay', 'CONFIRMED')
}

/** Pays in the provider's native sheet: cancels it, is refused, then succeeds. */
const card = async (user, { answer, payInSheet, press, sees, shot } = user) => {
  await findStay(user)
  for (const name of ['Filter', 'Sort', 'Map']) {
    await press(name, 'button')
    await shot(`stays-${name}`)
    await user.back()
  }
  await chooseRoom(user)
  await press('Book & Pay', 'button')
  await payInSheet()
  await answer('Payment cancelled by you')
  await press('Book & Pay', 'button')
  await payInSheet('Declined')
  await sees('Your Payment Failed')
  await shot('card-refused')
  await press('Book & Pay', 'button')
  await payInSheet('Paula Planner')
  await sees('CONFIRMED')
  await shot('card-paid')
}

/** Leaves the page of the card's bank, and pays again. */
const bankPage = async (user, { answer, answerBank, payInSheet, press, sees, shot } = user) => {
  await findStay(user)
  await chooseRoom(user)
  await press('Book & Pay', 'button')
  await payInSheet('Challenged')
  await answerBank(false)
  if (!isIphone) await answer('Payment cancelled by you')
  // After a slow response the bank's page opens without the sheet.
  if (!user.phone.paymentSheet.isOpen) await press('Book & Pay', 'button')
  await payInSheet('Paula Planner')
  await sees('CONFIRMED')
  await shot('bank-page-paid')
}

/** Pays in a checkout above that of an earlier booking, which receives the events of the same sheet. */
const twoCheckouts = async (user, { answerBank, payInSheet, press, sees, shot } = user) => {
  await findStay(user)
  await chooseRoom(user)
  await press('Book & Pay', 'button')
  await payInSheet('Paula Planner')
  await sees('CONFIRMED')
  await press('Book again')
  await chooseRome(user, 'Stays')
  await press('Search', 'button')
  await chooseRoom(user)
  await press('Book & Pay', 'button')
  await payInSheet('Challenged')
  await answerBank(true)
  await sees('CONFIRMED')
  await shot('two-checkouts-paid')
  if ([...user.phone.network.refused].some(request => /\/pay /.test(request)))
    throw new Error('The earlier booking was paid for again.')
}

const flight = async (user, { press, sees, shot } = user) => {
  await findFlight(user)
  for (const next of ['Continue', 'Review']) {
    await sees(/per person/, 'button')
    await shot(`flights-${next}`)
    await press(/per person/, 'button')
    await press(next, 'button')
  }
  await shot('flight-fares')
  await press('Select Classic', 'button')
  await sees('Your fare: Classic')
  await shot('flight-review')
  await press('Checkout', 'button')
  await press(/Adult/, 'button')
  await press(/^Gender/, 'button')
  await press('Female')
  await press(/^Birthday/, 'button')
  await press('Confirm', 'button')
  await shot('flight-traveler')
  await press('Done', 'button')
  await press('Continue', 'button')
  await sees('The fine print')
  await press('Book & Pay', 'button')
  await fillInAddress(user, {
    'CARD NUMBER': '4111111111111111',
    EXPIRY: '0330',
    'CVC/CCV': '737',
    'Card Holder Name': 'Paula Planner',
    'Enter Address': '1 Main Street',
    City: 'Chicago',
    'Zip Code': '60601',
  })
  await shot('flight-card-typing')
  await takeFirst(user, 'Select Country', 'Select State')
  await shot('flight-card')
  await press('Pay', 'button')
  await sees('Confirmed')
  await shot('flight-paid')
}

const car = async (user, { press, sees, shot } = user) => {
  await findCar(user)
  await press(/or similar/, 'button')
  await sees('Continue', 'button')
  await shot('car')
  await press('Continue', 'button')
  await sees('Next steps', 'button')
  await shot('car-summary')
  await press('Next steps', 'button')
  await takeFirst(user, 'Select Country')
  await fillInAddress(user, { 'Enter Address 1': '12 Ocean Ave', 'Enter City': 'Reno', 'Enter Zip Code': '89501' })
  await press('Select State', 'button')
  await press('Alabama')
  await press('Done', 'button')
  await shot('car-checkout')
  await pay(user, 'car')
}

const activity = async (user, { press, sees, shot, type } = user) => {
  await findActivity(user)
  await press(/^Pictures of/, 'button')
  await sees('See availability', 'button')
  await shot('activity')
  await press('See availability', 'button')
  await shot('activity-travelers')
  await press('Next', 'button')
  await shot('activity-tickets')
  await press('Tour Time?')
  await press(/^\d+:\d+ [AP]M$/)
  await press('Select', 'button')
  await press('Next Step', 'button')
  await shot('activity-questions')
  await takeFirst(user, /Select Country/)
  await press(/^Date of birth/, 'button')
  await press(String(new Date().getFullYear() - 20))
  await press('Done', 'button')
  await type(/^Traveler height/, '170')
  await shot('activity-typing')
  await press('Height', 'button')
  await press(/^(cm|Centimeters?)/i)
  await press('Done', 'button')
  await shot('activity-traveler')
  await press('Next step', 'button')
  await pay(user, 'activity', 'Wenlow Booking Code')
}

const plan = async (user, { press, sees, shot } = user) => {
  await press('Trips', 'tab')
  await press('Close', 'button')
  await press(/Tulum Wellness Retreat/, 'button')
  await press('GROUP PLAN', 'tab')
  await press('Close', 'button')
  // The tab beside the wishlist.
  await press('GROUP PLAN', 'tab')
  await press('Close', 'button')
  await shot('plan')
  await press('Book All Items In This Plan Now', 'button')
  await shot('plan-items')
  await press(/^Kayak Tour/, 'checkbox')
  await press('Continue (3)', 'button')
  await press(/^Cabin/, 'button')
  await shot('plan-cabin')
  await press('Apply', 'button')
  await press('Skip', 'button')
  await press('Skip and go to next item', 'button')
  await press(/^Rooms & Guests/, 'button')
  await press('More: Children', 'button')
  await takeFirst(user, /^Select age/)
  // Closes only the lower sheet.
  await user.back()
  await press(/^Rooms & Guests/, 'button')
  await press('Fewer: Children', 'button')
  await press('Remove room 2', 'button')
  await press('Fewer: Adults', 'button')
  await shot('plan-rooms')
  await press('Apply', 'button')
  await press('Save & Apply', 'button')
  await press('Select Room', 'button')
  await sees('Choose Rooms')
  await press('Select Room', 'button')
  await press('Continue', 'button')
  await fillInGuest(user)
  await pay(user, 'plan', /^Great job, Casa Ceiba/)
  await press('Next: Car', 'button')
  await press('Skip', 'button')
  await press('Skip and end checkout', 'button')
  await sees('Plan Booking Complete!')
  await shot('plan-complete')
  await press('Back To Tulum Wellness Retreat', 'button')
}

const signUp = async ({ codeFor, press, scroll, sees, shot, type }) => {
  await shot('door')
  await press('Sign up', 'button')
  await press('Use phone and email', 'button')
  await type('First name*', 'Ada')
  await type('Last name*', 'Lovelace')
  await shot('sign-up-name')
  await press('Next', 'button')
  await press(String(new Date().getFullYear() - 20))
  await shot('sign-up-birthday')
  await press('Next', 'button')
  await press(/^Country/, 'button')
  // The last country must not end below the navigation buttons.
  await scroll(100_000)
  await shot('countries')
  await press('United States')
  await type('Phone number*', '4155550171')
  // Keyboards add a blank after a suggestion.
  await type('Email*', 'ada@example.com ')
  await press('Next', 'button')
  await type('Password*', 'Wenlow-2027!')
  await press('Next', 'button')
  await sees('Verify Phone')
  await shot('sign-up-code')
  await type('Verification code', await codeFor('+14155550171'))
  await sees('Verify Email')
  await type('Verification code', await codeFor('ada@example.com'))
  await sees('Wenlow Circles are groups of people you want to travel with')
  await shot('sign-up-circles')
  for (let pages = 0; pages < 3; pages++) await press('Next', 'button')
  await sees('Home', 'tab')
  await shot('home-new')
}

const contacts = async (user, { press, sees, shot, type } = user) => {
  await press('Circles', 'tab')
  await press('Create Circle', 'button')
  await type('Circle name (ex: My family)', 'Lake Trip')
  await press('Next', 'button')
  await press('Skip & Create Circle', 'button')
  await press('Add from contacts', 'button')
  await press('Add a contact', 'button')
  await user.focus('Phone')
  await shot('contacts-typing')
  await user.back()
  await user.back()
  await press('PHONE CONTACTS', 'tab')
  await shot('contacts')
  await press('Ann Lee')
  await press('Review invite list', 'button')
  await sees('Confirm message', 'button')
  await shot('contacts-invites')
}

/** Chooses a photo without cropping. */
const choosePhoto = async ({ press, shot }, kind) => {
  await press('Choose a cover photo', 'button')
  await shot(`${kind}-photos`)
  await press('Next', 'button')
  await shot(`${kind}-photo`)
  await press('Choose', 'button')
}

const circle = async (user, { press, sees, shot, type } = user) => {
  await press('Circles', 'tab')
  await press('Create Circle', 'button')
  await type('Circle name (ex: My family)', 'Lake Trip')
  await shot('circle-name')
  await press('Next', 'button')
  await shot('circle-cover')
  await choosePhoto(user, 'circle')
  await shot('circle-cut')
  await press('Save', 'button')
  await sees('Edit photo', 'button')
  await shot('circle-covered')
  await press('Next', 'button')
  await sees('Add from contacts', 'button')
  await shot('circle-made')
}

const builder = async (user, { press, sees, shot, type } = user) => {
  await press('Trips', 'tab')
  await press('Plan a new trip', 'button')
  await sees('How Trip Builder Works')
  const isCovered = async () => !(await sees(/Small sized group/, 'radio')).some(user.isReadable)
  await user.waitUntil(isCovered, 'A screen reader reaches the page behind a sheet.')
  await shot('builder-works')
  await user.back()
  await press(/Small sized group/, 'radio')
  await shot('builder-size')
  await press('Next', 'button')
  await press(/I am paying for everyone/, 'radio')
  await shot('builder-payer')
  await press('Next', 'button')
  await shot('builder-payees')
  await press('Next', 'button')
  await press(/Flight/, 'checkbox')
  await shot('builder-options')
  await press('Next', 'button')
  await type('ex. Las Vegas Trip 2027', 'Lisbon with friends')
  await shot('builder-name')
  await choosePhoto(user, 'builder')
  await press('Save', 'button')
  await press('Next', 'button')
  await press('Enter destination or event address', 'button')
  await type('Enter destination or event address', 'Lisbon')
  await press(/Portugal/, 'button')
  await press('Select dates', 'button')
  await shot('builder-calendar')
  await press('Select dates', 'button')
  await shot('builder-where')
  await press('Next', 'button')
  await press(/Comfortable/, 'radio')
  await shot('builder-budget')
  await press('Create Trip', 'button')
  await sees('Lisbon with friends')
  await shot('builder-trip')
}

const home = async ({ phone, press, scroll, shot }) => {
  if (!phone.isClockLight) throw new Error('The clock is dark on a dark header.')
  for (const part of ['top', 'middle', 'bottom']) {
    await shot(`home-${part}`)
    await scroll(650)
  }
  for (const name of ['Themes', 'Circles', 'Alerts', 'Menu']) {
    await press(name, 'tab')
    await shot(name.toLowerCase())
  }
}

const trip = async (user, { back, press, scroll, sees, shot } = user) => {
  await press('Trips', 'tab')
  await sees(/^Your suitcase is calling!/)
  // The invitations weren't dismissed, so they open again on the return.
  user.phone.emit('url', { url: 'zovuroriz://menu' })
  await user.settle()
  await press('Trips', 'tab')
  await press('Close', 'button')
  await shot('trips')
  await press(/Tulum Wellness Retreat/, 'button')
  await shot('trip-welcome')
  await press('Close', 'button')
  await shot('trip')
  await scroll(700)
  await shot('trip-details')
  await press('GROUP PLAN', 'tab')
  await shot('trip-plan-help')
  await press('Close', 'button')
  await shot('trip-wishlist')
  for (const name of ['MY TRIP', 'TRAVELERS']) {
    await press(name, 'tab')
    await shot(`trip-${name}`)
  }
  await press('Trip settings', 'button')
  await shot('trip-settings')
  for (const name of ['Trip Name', 'Cover Photo', 'Theme', 'Group Size', 'Travel Options', 'Estimated Budget']) {
    await press(new RegExp(`^${name}`), 'button')
    await shot(`trip-settings-${name}`)
    await back()
  }
}

const circles = async ({ back, press, shot }) => {
  await press('Circles', 'tab')
  await press(/Weekend Wanderers/, 'button')
  await shot('circle-help')
  await press('Close', 'button')
  await shot('circle')
  for (const name of ['MEMBERS', 'TRIPS']) {
    await press(new RegExp(`^${name}`), 'tab')
    await shot(`circle-${name}`)
  }
  await press('Circle settings', 'button')
  await shot('circle-settings')
  await back()
}

const menu = async ({ back, press, shot }) => {
  await press('Menu', 'tab')
  for (const name of ['Personal Details', 'Notifications', 'View My Profile', 'Help', 'About']) {
    await press(name, 'button')
    await shot(`menu-${name}`)
    await back()
  }
  await press('Security & Privacy', 'button')
  await shot('menu-security')
  for (const name of ['Profile & Relationship Privacy', 'Privacy Policy', 'Terms & Conditions', 'Change Password']) {
    await press(name, 'button')
    await shot(`menu-${name}`)
    await back()
  }
}

/** Fields at the lower edge, which the keyboard could cover. */
const typing = async ({ back, focus, press, sees, shot }) => {
  const write = async (field, name) => {
    await focus(field)
    await shot(`typing-${name}`)
    await back()
  }
  await press('Menu', 'tab')
  await press('Personal Details', 'button')
  await press(/^Name/, 'button')
  await write(/^Last/, 'name')
  await back()
  await press(/^Address/, 'button')
  await write(/^Zip/i, 'address')
  await back()
  await back()
  await press('Security & Privacy', 'button')
  await press('Change Password', 'button')
  await write('Confirm Password', 'password')
  await back()
  await back()
  await press('Home', 'tab')
  await press('Stays', 'button')
  await press(/^Destination/, 'button')
  await write(/^Enter/, 'place')
  await back()
  await sees('Search', 'button')
}

/** Each flow starts on the start screen; `as` logs a sample user in. */
export const flows = {
  stay: { as: 'planner', run: stay },
  flight: { as: 'planner', run: flight },
  car: { as: 'planner', run: car },
  activity: { as: 'planner', run: activity },
  plan: { as: 'planner', run: plan },
  contacts: { as: 'new', run: contacts },
  card: { as: 'planner', run: card, clientKey: CLIENT_KEY },
  bankPage: { as: 'planner', run: bankPage, clientKey: CLIENT_KEY },
  twoCheckouts: { as: 'planner', run: twoCheckouts, clientKey: CLIENT_KEY },
  circle: { as: 'new', run: circle },
  builder: { as: 'new', run: builder },
  home: { as: 'planner', run: home },
  trip: { as: 'planner', run: trip },
  circles: { as: 'planner', run: circles },
  menu: { as: 'planner', run: menu },
  typing: { as: 'planner', run: typing },
  signUp: { run: signUp },
  ...visits,
}
