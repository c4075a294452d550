import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location'

export type Position = { latitude: number; longitude: number }

/** Low accuracy, enough for the nearest city. Rejects without the permission. */
export const currentPosition = async (): Promise<Position> => {
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: 600_000 })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
