/** "limited": a part of the photos or contacts. "blocked": the system won't ask again. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' }

/** The state in an answer of Expo's. */
export const stateOf = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState => {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export type Permission = {
  check: () => Promise<PermissionState>
  /** Asks the person, unless they have answered for good. */
  request: () => Promise<PermissionState>
}
