import { uploadToBucket } from './bucket'
import { idToken } from './identity'
import { settings } from './settings'
import { type Upload, UploadCancelled, unreadable } from './uploadTypes'
import { withTimeout } from './withTimeout'

export { type PhotoFolder, UploadCancelled, type UploadProgress } from './uploadTypes'

export const readPicture = async (uri: string): Promise<Blob> => {
  const response = await fetch(uri).catch(() => undefined)
  // The body of an error response is no picture.
  if (!response?.ok) throw unreadable()
  return response.blob()
}

/** Stores a picture in the object store, at `<folder>/<key>`. */
export const uploadFile = async ({ uri, ...upload }: Upload): Promise<void> => {
  const { folder, key, onProgress, signal } = upload
  if (settings.photoBucket) {
    const data = await readPicture(uri)
    return uploadToBucket({ ...upload, data, contentType: data.type })
  }
  const [token, picture] = await Promise.all([withTimeout({ response: idToken() }), readPicture(uri)])
  if (!token) throw new Error('Only signed-in users can upload.')
  if (signal?.aborted) throw new UploadCancelled()

  // fetch reports no upload progress.
  const request = new XMLHttpRequest()
  const stop = () => request.abort()
  signal?.addEventListener('abort', stop)
  try {
    await new Promise<void>((resolve, reject) => {
      request.upload.onprogress = ({ loaded, total }) => onProgress?.({ transferredBytes: loaded, totalBytes: total })
      request.onload = () =>
        request.status >= 200 && request.status < 300 ? resolve() : reject(new Error('Upload failed.'))
      request.onerror = () => reject(new Error('Upload failed.'))
      request.onabort = () => reject(new UploadCancelled())
      request.open('PUT', `${settings.photoUploads}/${folder}/${key}`)
      request.setRequestHeader('Authorization', `Bearer ${token}`)
      request.send(picture)
    })
  } finally {
    signal?.removeEventListener('abort', stop)
  }
}
