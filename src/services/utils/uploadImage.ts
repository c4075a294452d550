import { onSignOut } from '@/platform/session'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

// Phones put a "#" and more behind the names of some pictures.
const extensionOf = (address: string) => /\.([^./]+)\/?$/.exec(address.split(/[?#]/)[0] ?? '')?.[1]

const store = async (address: string, folder: string) => {
  const path = await ObjectStorageUtils.uploadPhoto(address, folder, extensionOf(address))
  if (!path) throw new Error('The upload was cancelled.')
  return path.replace(/^public\//, '')
}

const uploads = new Map<string, Promise<string>>()
onSignOut(() => uploads.clear())

/**
 * Stores a photo in a folder of the object store and gives its key. Fails unless the whole photo is there. Every photo
 * is sent once, however often it is asked for; only a failed upload starts again.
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
