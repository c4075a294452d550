export type DeviceContact = {
  id: string
  givenName: string
  familyName: string
  email?: string
  /** A number may be empty. */
  phones: string[]
  thumbnail?: string
}
