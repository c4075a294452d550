/** Somebody in the device's address book. */
export type DeviceContact = {
  id: string
  givenName: string
  familyName: string
  email?: string
  /** In the device's order; a number may be empty. */
  phones: string[]
  /** Address of a small picture on the device. */
  thumbnail?: string
}
