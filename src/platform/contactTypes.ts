export type DeviceContact = {
  id: string
  givenName: string
  familyName: string
  email?: string
  /** In the device's order; a number may be empty. */
  phones: string[]
  thumbnail?: string
}
