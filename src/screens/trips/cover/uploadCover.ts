import { uploadImage } from '@/services/utils/uploadImage'

const uploads = new Map<string, Promise<string>>()

/**
 * Stores a cover photo and gives its key. Every photo is sent once, however often it is asked for; only a failed
 * upload starts again.
 */
export const uploadCover = (photo: string) => {
  const known = uploads.get(photo)
  if (known) return known
  const upload = uploadImage(photo, 'trips')
  uploads.set(photo, upload)
  upload.catch(() => uploads.delete(photo))
  return upload
}
