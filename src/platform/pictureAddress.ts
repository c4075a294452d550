import { onSignOut } from './session'

const addresses = new Set<string>()

/** An address of this page for a picture that lies in its memory, until the person who chose it has left. */
export const pictureAddress = (picture: Blob) => {
  const address = URL.createObjectURL(picture)
  addresses.add(address)
  return address
}

onSignOut(() => {
  addresses.forEach(address => URL.revokeObjectURL(address))
  addresses.clear()
})
