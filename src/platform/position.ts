import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location'

import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

const TIMEOUT_MS = 15_000

const findPosition = async () =>
  (await getLastKnownPositionAsync({ maxAge: 600_000 })) ??
  (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }))

/** Low accuracy, enough for the nearest city. Rejects without the permission. */
export const currentPosition = async (): Promise<Position> => {
  // Without a fix the library's promise can stay pending.
  const { coords } = await withTimeout({ response: findPosition() }, TIMEOUT_MS)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
