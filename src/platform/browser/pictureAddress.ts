import { onSignOut } from '../session'

const addresses = new Set<string>()

/** Creates an object URL, which is revoked at sign-out. */
export const pictureAddress = (picture: Blob) => {
  const address = URL.createObjectURL(picture)
  addresses.add(address)
  return address
}

onSignOut(() => {
  addresses.forEach(address => URL.revokeObjectURL(address))
  addresses.clear()
})
