export type Position = { latitude: number; longitude: number }

/** Where the device is, to within a part of a town. Fails without the permission. */
export const currentPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { maximumAge: 600_000, timeout: 15_000 },
    )
  })
