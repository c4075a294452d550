import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

const KEY = 'currentActiveCheckoutItemPosition'

// One write after the other: each move reads what the one before has written.
let lastWrite = Promise.resolve()

const inTurn = (write: () => Promise<void>) => {
  lastWrite = lastWrite.then(write).catch(error => console.warn('The place in the checkout was not kept:', error))
  return lastWrite
}

/** Notes on the device which item of a plan is in checkout. The checkout goes on without it. */
export const storeCurrentActiveCheckoutItemPosition = (position: number) =>
  inTurn(() => AsyncStorageUtils.setStringValue(KEY, String(position)))

export const increaseCurrentActiveCheckoutItemPosition = () =>
  inTurn(async () => {
    const position = Number.parseInt((await AsyncStorageUtils.getStringValue(KEY)) ?? '', 10)
    if (Number.isInteger(position)) await AsyncStorageUtils.setStringValue(KEY, String(position + 1))
  })
