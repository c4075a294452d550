// Search flows of the four products. `shot` waits until the screen has stopped changing, and saves a screenshot if the
// run has a folder for them.

export const chooseRome = async ({ press, type, shot }, service) => {
  await press(/^Destination/, 'button')
  await type(/^Enter/, 'Rome')
  await shot(`${service}-places`)
  await press(/^Rome/, 'button')
}
const openRome = async (user, service) => {
  await user.press(service, 'button')
  await chooseRome(user, service)
}
/** Opens lists and wheels one by one and chooses the first option. */
export const takeFirst = async ({ press }, ...fields) => {
  for (const field of fields) {
    await press(field, 'button')
    await press('Done', 'button')
  }
}

export const findStay = async (user, { press, sees, shot } = user) => {
  await openRome(user, 'Stays')
  await press('Search', 'button')
  await sees(/for 1 night/)
  await shot('stays')
}
export const findFlight = async (user, { press, shot, type } = user) => {
  await press('Flights', 'button')
  for (const [field, city] of [
    ['Where from?', 'Chicago'],
    ['Where to?', 'London'],
  ]) {
    await press(field, 'button')
    await type(/^Enter/, city)
    await press(new RegExp(`^${city}`), 'button')
  }
  await takeFirst(user, 'Select dates')
  await shot('flight-search')
  await press('Search', 'button')
}

export const findCar = async (user, { press, sees, shot, type } = user) => {
  await press('Cars', 'button')
  await press(/^Pick-up/, 'button')
  await type(/^Enter/, 'Miami')
  await press(/^Miami/, 'button')
  await takeFirst(user, /^Select Dates/, 'Time')
  // Time of the return.
  await press('Time', 'button')
  await press('Done', 'button')
  await shot('car-search')
  await press('Search', 'button')
  await sees(/or similar/)
  await shot('cars')
}

export const findActivity = async (user, { press, sees, shot } = user) => {
  await openRome(user, 'Activities')
  await press('Select dates', 'button')
  // Waits for the sheet, since the calendar has a button of the same name.
  await sees('Close', 'button')
  await press('Select dates', 'button')
  await press('Search', 'button')
  await sees(/results found/)
  await shot('activities')
}
