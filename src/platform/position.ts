import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location'

export type Position = { latitude: number; longitude: number }

/** Where the device is, to within a part of a town. Fails without the permission. */
export const currentPosition = async (): Promise<Position> => {
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: 600_000 })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
