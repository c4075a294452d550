import { File, UploadType } from 'expo-file-system'

import { guestToken } from './identity'
import { settings } from './settings'
import { UploadCancelled, type Upload } from './uploadTypes'

export { UploadCancelled } from './uploadTypes'

/** Puts a picture into the object store, readable by everybody at `public/<key>`. Resolves when it is stored. */
export const uploadFile = async ({ key, uri, onProgress, signal }: Upload): Promise<void> => {
  const token = await guestToken()
  if (signal?.aborted) throw new UploadCancelled()
  try {
    const { status } = await new File(uri).upload(`${settings.photoUploads}/public/${key}`, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers: { Authorization: `Bearer ${token}` },
      onProgress: ({ bytesSent, totalBytes }) => {
        if (totalBytes > 0) onProgress?.(bytesSent / totalBytes)
      },
      signal,
    })
    if (status < 200 || status > 299) throw new Error('Upload failed.')
  } catch (error) {
    throw signal?.aborted ? new UploadCancelled() : error
  }
}
