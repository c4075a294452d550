import { File, Paths, UploadType } from 'expo-file-system'

import { idToken } from './identity'
import { newId } from './newId'
import { settings } from './settings'
import { type Upload, UploadCancelled, unreadable } from './uploadTypes'
import { withTimeout } from './withTimeout'

export { type PhotoFolder, UploadCancelled, type UploadProgress } from './uploadTypes'

// A profile may start with a picture from elsewhere. The download fails on anything but a picture that is there.
const localFile = async (uri: string) => {
  try {
    return /^https?:/i.test(uri) ? await File.downloadFileAsync(uri, new File(Paths.cache, newId())) : new File(uri)
  } catch (error) {
    throw unreadable(error)
  }
}

export const readPicture = async (uri: string): Promise<Blob> => localFile(uri)

/** Puts a picture into the object store, at `<folder>/<key>`. Resolves when it is stored. */
export const uploadFile = async ({ folder, key, uri, onProgress, signal }: Upload): Promise<void> => {
  const [token, file] = await Promise.all([withTimeout({ response: idToken() }), localFile(uri)])
  if (!token) throw new Error('Only signed-in people can upload.')
  if (signal?.aborted) throw new UploadCancelled()
  try {
    const { status } = await file.upload(`${settings.photoUploads}/${folder}/${key}`, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers: { Authorization: `Bearer ${token}` },
      // An iPhone's other kind of upload waits for a network instead of failing.
      sessionType: 'foreground',
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.({ transferredBytes: bytesSent, totalBytes }),
      signal,
    })
    if (status < 200 || status > 299) throw new Error('Upload failed.')
  } catch (error) {
    throw signal?.aborted ? new UploadCancelled() : new Error('Upload failed.', { cause: error })
  }
}
