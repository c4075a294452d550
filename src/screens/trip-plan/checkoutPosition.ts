import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { runQueued } from '@/services/utils/changes'

const KEY = 'currentActiveCheckoutItemPosition'

/** Queued, since each change reads the value of the one before. */
const write = (change: () => Promise<void>) =>
  runQueued(KEY, change).catch(error => console.warn('Storing the checkout position failed:', error))

export const storeCurrentActiveCheckoutItemPosition = (position: number) =>
  write(() => AsyncStorageUtils.setStringValue(KEY, String(position)))

export const increaseCurrentActiveCheckoutItemPosition = () =>
  write(async () => {
    const position = Number.parseInt((await AsyncStorageUtils.getStringValue(KEY)) ?? '', 10)
    if (Number.isInteger(position)) await AsyncStorageUtils.setStringValue(KEY, String(position + 1))
  })
