import { signedBucketAddress } from './bucket'
import { idToken } from './identity'
import { settings } from './settings'
import type { PhotoFolder } from './uploadTypes'

type Picture = { folder: PhotoFolder; key: string; expiresIn: number; targetIdentityId?: string }

/** Returns an address that shows a stored picture for `expiresIn` seconds. */
export const signedAddress = async (picture: Picture) => {
  if (settings.photoBucket) return signedBucketAddress(picture)
  const { expiresIn, targetIdentityId, ...stored } = picture
  const query = { ...stored, expiresIn: String(expiresIn), ...(targetIdentityId && { targetIdentityId }) }
  const address = `${settings.photoUploads}/signed-address?${new URLSearchParams(query).toString()}`
  const response = await fetch(address, { headers: { Authorization: `Bearer ${(await idToken()) ?? ''}` } })
  if (!response.ok) throw new Error(`The object store responded with ${response.status}.`)
  return ((await response.json()) as { url: string }).url
}
