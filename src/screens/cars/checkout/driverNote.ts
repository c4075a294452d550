import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

import type { CarDriverDetails } from './driver'

const KEY = 'CAR_DRIVER'

/** The bookings service takes these and doesn't give them back. */
type Withheld = Pick<CarDriverDetails, 'NamePrefix' | 'Age' | 'Passengers'>

const withoutNote = (error: unknown) => console.warn("The driver's note could not be used.", error)

/** Keeps them on the device for whoever has to pay again after the app was closed. */
export const noteDriver = (userId: string, bookingId: string, { NamePrefix, Age, Passengers }: Withheld) =>
  AsyncStorageUtils.setObjectValue(KEY, { bookingId, driver: { NamePrefix, Age, Passengers } }, userId).catch(
    withoutNote,
  )

/** Nothing for any booking but the last one. */
export const notedDriver = async (userId: string, bookingId: string) => {
  const note = await AsyncStorageUtils.getObjectValue<{ bookingId: string; driver: Withheld }>(KEY, userId).catch(
    withoutNote,
  )
  return note?.bookingId === bookingId ? note.driver : undefined
}
