import { File, Paths, UploadType } from 'expo-file-system'

import { uploadToBucket } from './bucket'
import { idToken } from './identity'
import { newId } from './newId'
import { settings } from './settings'
import { type Upload, UploadCancelled, unreadable } from './uploadTypes'
import { withTimeout } from './withTimeout'

export { type PhotoFolder, UploadCancelled, type UploadProgress } from './uploadTypes'

// Social sign-ins bring a remote picture. The download fails on an error status.
const localFile = async (uri: string) => {
  try {
    return /^https?:/i.test(uri) ? await File.downloadFileAsync(uri, new File(Paths.cache, newId())) : new File(uri)
  } catch (error) {
    throw unreadable(error)
  }
}

export const readPicture = async (uri: string): Promise<Blob> => localFile(uri)

/** Stores a picture in the object store, at `<folder>/<key>`. */
export const uploadFile = async ({ uri, ...upload }: Upload): Promise<void> => {
  const { folder, key, onProgress, signal } = upload
  if (settings.photoBucket) {
    const picture = await localFile(uri)
    // React Native can't read the content of a file's Blob.
    return uploadToBucket({ ...upload, data: await picture.arrayBuffer(), contentType: picture.type })
  }
  const [token, file] = await Promise.all([withTimeout({ response: idToken() }), localFile(uri)])
  if (!token) throw new Error('Only signed-in users can upload.')
  if (signal?.aborted) throw new UploadCancelled()
  try {
    const { status } = await file.upload(`${settings.photoUploads}/${folder}/${key}`, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers: { Authorization: `Bearer ${token}` },
      // On iOS a background session waits for a network instead of failing.
      sessionType: 'foreground',
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.({ transferredBytes: bytesSent, totalBytes }),
      signal,
    })
    if (status < 200 || status > 299) throw new Error('Upload failed.')
  } catch (error) {
    throw signal?.aborted ? new UploadCancelled() : new Error('Upload failed.', { cause: error })
  }
}
