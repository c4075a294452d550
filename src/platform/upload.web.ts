import { idToken } from './identity'
import { settings } from './settings'
import { type Upload, UploadCancelled, unreadable } from './uploadTypes'
import { withTimeout } from './withTimeout'

export { type PhotoFolder, UploadCancelled, type UploadProgress } from './uploadTypes'

export const readPicture = async (uri: string): Promise<Blob> => {
  const response = await fetch(uri).catch(() => undefined)
  // Else the page that reports the error would be stored as the photo.
  if (!response?.ok) throw unreadable()
  return response.blob()
}

/** Puts a picture into the object store, at `<folder>/<key>`. Resolves when it is stored. */
export const uploadFile = async ({ folder, key, uri, onProgress, signal }: Upload): Promise<void> => {
  const [token, picture] = await Promise.all([withTimeout({ response: idToken() }), readPicture(uri)])
  if (!token) throw new Error('Only signed-in people can upload.')
  if (signal?.aborted) throw new UploadCancelled()

  // fetch tells nothing about the progress of an upload.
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
