/** "limited": only selected photos or contacts. "blocked": the system won't show its dialog again. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export const isUsable = (state: PermissionState) => state === 'granted' || state === 'limited'

type PermissionResponse = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' }

/** Maps Expo's permission response. */
export const stateOf = ({ granted, canAskAgain, accessPrivileges }: PermissionResponse): PermissionState => {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export type Permission = {
  check: () => Promise<PermissionState>
  /** Shows the system's dialog unless the state is final. */
  request: () => Promise<PermissionState>
}
