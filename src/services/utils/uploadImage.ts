import { onSignOut } from '@/platform/session'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

// Phones append a "#…" suffix to some image URIs.
const extensionOf = (address: string) => /\.([^./]+)\/?$/.exec(address.split(/[?#]/)[0] ?? '')?.[1]

const store = async (address: string, folder: string) => {
  const path = await ObjectStorageUtils.uploadPhoto(address, folder, extensionOf(address))
  if (!path) throw new Error('The upload was cancelled.')
  return path.replace(/^public\//, '')
}

const uploads = new Map<string, Promise<string>>()
onSignOut(() => uploads.clear())

/**
 * Uploads a photo to a folder and resolves with its key; rejects unless the upload is complete. Repeated calls share
 * one upload, and only a failed one starts again.
 */
export const uploadImage = (address: string, folder: string) => {
  const name = `${folder} ${address}`
  const known = uploads.get(name)
  if (known) return known
  const upload = store(address, folder)
  uploads.set(name, upload)
  upload.catch(() => uploads.delete(name))
  return upload
}
