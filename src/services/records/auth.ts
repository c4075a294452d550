/** What the identity service knows of a person, by its own names: `email`, `phone_number`, `given_name` … */
export type UserAttributes = Partial<Record<string, string>>

export interface AuthState {
  /** Both this and `isSignOut` are false until the identity client has answered once. */
  isSignIn: boolean
  isSignOut: boolean
  /** The identity client is being asked. */
  isLoading?: boolean
  /** The prompt for new circle invitations was answered. */
  isInvitesChecked: boolean
  /** The Alerts tab shows its dot. */
  isNewAlerts: boolean
  user?: { userId: string } | null
  userAttributes?: UserAttributes | null
}
