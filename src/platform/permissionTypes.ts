/** "limited": a part of the photo library. "blocked": the system won't ask again. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export type Permission = {
  check: () => Promise<PermissionState>
  /** Asks the person, unless they have answered for good. */
  request: () => Promise<PermissionState>
}
