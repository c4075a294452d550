// What people do on their phones. `shot` waits until all stands still, and takes a picture where the walk is asked for some.

const findStay = async ({ press, type, sees, shot }) => {
  await press('Stays', 'button')
  await press(/^Destination/, 'button')
  await type(/^Enter/, 'Rome')
  await press(/^Rome,? Lazio/, 'button')
  await press('Search', 'button')
  await sees(/for 1 night/)
  await shot('stays')
  await press(/for 1 night/, 'button')
  await shot('stay')
  await press('Select Room', 'button')
  await sees('Select Room', 'button')
  await shot('rooms')
  await press('Select Room', 'button')
  await press('Continue', 'button')
  await sees('Book & Pay')
  await shot('checkout')
  await press(/^Select Title/, 'button')
  await press('Done', 'button')
  await press(/^Birthday/, 'button')
  await press('Confirm', 'button')
}

export const roads = {
  stay: {
    walk: async person => {
      const { loadAll, press, sees, shot, signIn } = person
      await signIn()
      await findStay(person)
      await press('Book & Pay', 'button')
      await shot('pay')
      await press('Pay', 'button')
      await sees('CONFIRMED')
      await shot('paid')
      loadAll()
    },
  },
}
