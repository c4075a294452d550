// How people find what they book. `shot` waits until all stands still, and takes a picture where the walk is asked for some.

const openRome = async ({ press, type, shot }, service) => {
  await press(service, 'button')
  await press(/^Destination/, 'button')
  await type(/^Enter/, 'Rome')
  await shot(`${service}-places`)
  await press(/^Rome/, 'button')
}
/** Opens lists and wheels one after the other, and takes what they offer first. */
export const takeFirst = async ({ press }, ...fields) => {
  for (const field of fields) {
    await press(field, 'button')
    await press('Done', 'button')
  }
}

export const findStay = async (person, { press, sees, shot } = person) => {
  await openRome(person, 'Stays')
  await press('Search', 'button')
  await sees(/for 1 night/)
  await shot('stays')
}
export const findFlight = async (person, { press, shot, type } = person) => {
  await press('Flights', 'button')
  for (const [field, city] of [
    ['Where from?', 'Chicago'],
    ['Where to?', 'London'],
  ]) {
    await press(field, 'button')
    await type(/^Enter/, city)
    await press(new RegExp(`^${city}`), 'button')
  }
  await takeFirst(person, 'Select dates')
  await shot('flight-search')
  await press('Search', 'button')
}

export const findCar = async (person, { press, sees, shot, type } = person) => {
  await press('Cars', 'button')
  await press(/^Pick-up/, 'button')
  await type(/^Enter/, 'Miami')
  await press(/^Miami/, 'button')
  await takeFirst(person, /^Select Dates/, 'Time')
  // The one for the way back.
  await press('Time', 'button')
  await press('Done', 'button')
  await shot('car-search')
  await press('Search', 'button')
  await sees(/or similar/)
  await shot('cars')
}

export const findActivity = async (person, { press, sees, shot } = person) => {
  await openRome(person, 'Activities')
  await press('Select dates', 'button')
  // The calendar has a button of the same name.
  await sees('Close', 'button')
  await press('Select dates', 'button')
  await press('Search', 'button')
  await sees(/results found/)
  await shot('activities')
}
