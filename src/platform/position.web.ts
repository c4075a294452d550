export type Position = { latitude: number; longitude: number }

/** Low accuracy, enough for the nearest city. Rejects without the permission. */
export const currentPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { maximumAge: 600_000, timeout: 15_000 },
    )
  })
