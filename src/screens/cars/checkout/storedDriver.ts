import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

import type { CarDriverDetails } from './driver'

const KEY = 'CAR_DRIVER'

/** Driver fields that the bookings service accepts but does not return. */
type Withheld = Pick<CarDriverDetails, 'NamePrefix' | 'Age' | 'Passengers'>

const logStorageFailure = (error: unknown) => console.warn('The stored driver could not be read or written:', error)

/** Stores them for a later payment of the same booking. */
export const storeDriver = (userId: string, bookingId: string, { NamePrefix, Age, Passengers }: Withheld) =>
  AsyncStorageUtils.setObjectValue(KEY, { bookingId, driver: { NamePrefix, Age, Passengers } }, userId).catch(
    logStorageFailure,
  )

/** Undefined unless the stored driver belongs to this booking. */
export const loadStoredDriver = async (userId: string, bookingId: string) => {
  const stored = await AsyncStorageUtils.getObjectValue<{ bookingId: string; driver: Withheld }>(KEY, userId).catch(
    logStorageFailure,
  )
  return stored?.bookingId === bookingId ? stored.driver : undefined
}
