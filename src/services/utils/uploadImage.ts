import { newId } from '@/platform/newId'
import { onSignOut } from '@/platform/session'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

/** With its dot, which also ends the key of a file without an extension. */
const endingOf = (address: string) => {
  // Phones append a "#…" suffix to some image URIs.
  const [file = ''] = address.split(/[?#]/)
  return `.${/\.(\w+)\/?$/.exec(file)?.[1]?.toLowerCase() ?? ''}`
}

const store = async (address: string, key: string) => {
  if (!(await ObjectStorageUtils.uploadFile(address, key))) throw new Error('The upload was cancelled.')
  return key
}

const uploads = new Map<string, Promise<string>>()
onSignOut(() => uploads.clear())

/**
 * Uploads a photo to a folder and resolves with its key; rejects unless the upload is complete. Repeated calls share
 * one upload, and only a failed one starts again.
 */
export const uploadImage = (address: string, folder: string, ending = endingOf(address)) => {
  const name = `${folder} ${address}`
  const known = uploads.get(name)
  if (known) return known
  const upload = store(address, `${folder}/${newId()}${ending}`)
  uploads.set(name, upload)
  upload.catch(() => uploads.delete(name))
  return upload
}
