import { idToken } from './identity'
import { settings } from './settings'
import type { PhotoFolder } from './uploadTypes'

type Question = { folder: PhotoFolder; key: string; expiresIn: number; targetIdentityId?: string }

/** An address that shows a stored picture for some seconds to whoever has it. */
export const signedAddress = async ({ expiresIn, targetIdentityId, ...picture }: Question) => {
  const question = { ...picture, expiresIn: String(expiresIn), ...(targetIdentityId && { targetIdentityId }) }
  const address = `${settings.photoUploads}/signed-address?${new URLSearchParams(question).toString()}`
  const response = await fetch(address, { headers: { Authorization: `Bearer ${(await idToken()) ?? ''}` } })
  if (!response.ok) throw new Error(`The object store answered ${response.status}.`)
  return ((await response.json()) as { url: string }).url
}
