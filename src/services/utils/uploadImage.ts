import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

// Phones put a "#" and more behind the names of some pictures.
const extensionOf = (address: string) => /\.([^./]+)\/?$/.exec(address.split(/[?#]/)[0] ?? '')?.[1]

/** Stores a photo in a folder of the object store and gives its key. Fails unless the whole photo is there. */
export const uploadImage = async (address: string, folder: string) => {
  const path = await ObjectStorageUtils.uploadPhoto(address, folder, extensionOf(address))
  if (!path) throw new Error('The upload was cancelled.')
  return path.replace(/^public\//, '')
}
