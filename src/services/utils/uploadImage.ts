import { newId } from '@/platform/newId'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

// Phones put a "#" and more behind the names of some pictures.
const extensionOf = (address: string) => {
  const name = address.split(/[?#]/)[0]?.split('/').filter(Boolean).at(-1) ?? ''
  const pieces = name.split('.')
  return pieces.length > 1 ? pieces.at(-1)!.toLowerCase() : ''
}

/** Stores a photo in a folder of the object store and gives its key. Fails unless the whole photo is there. */
export const uploadImage = async (address: string, folder: string) => {
  const key = `${folder}/${newId()}.${extensionOf(address)}`
  if (!(await ObjectStorageUtils.uploadFile(address, key))) throw new Error('The upload was cancelled.')
  return key
}
