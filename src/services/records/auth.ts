/** User attributes by the names of the identity service: `email`, `phone_number`, `given_name` … */
export type UserAttributes = Partial<Record<string, string>>

export interface AuthState {
  /** Both this and `isSignOut` are false until the first response of the identity client. */
  isSignIn: boolean
  isSignOut: boolean
  /** The auth state is loading. */
  isLoading?: boolean
  /** The user has closed the sheet with new circle invitations. */
  isInvitesChecked: boolean
  isNewAlerts: boolean
  user?: { userId: string; provider?: string } | null
  userAttributes?: UserAttributes | null
}
