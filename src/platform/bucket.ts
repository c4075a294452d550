// Configures the client.
import './identity'

import type * as Client from 'aws-amplify/storage'

import { type PhotoFolder, type Upload, UploadCancelled } from './uploadTypes'

// The client is large, so it loads with the first photo.
const loadClient = (): Promise<typeof Client> => import('aws-amplify/storage')

const accessLevels = { public: 'guest', protected: 'protected', private: 'private' } as const

type Picture = Omit<Upload, 'uri'> & { data: Blob | ArrayBuffer; contentType?: string | null }

/** Uploads a picture with the user's own credentials. */
export const uploadToBucket = async ({ folder, key, data, contentType, onProgress, signal }: Picture) => {
  const { uploadData } = await loadClient()
  if (signal?.aborted) throw new UploadCancelled()
  // Null for a downloaded file without an extension. Only undefined makes the client send a default, which Android needs.
  const type = contentType || undefined
  const options = { accessLevel: accessLevels[folder], contentType: type, onProgress }
  const task = uploadData({ key, data, options })
  // The client can't cancel its request for credentials, and would wait for it.
  const cancelled = new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => {
      reject(new UploadCancelled())
      task.cancel()
    })
  })
  await Promise.race([task.result, cancelled])
}

type Address = { folder: PhotoFolder; key: string; expiresIn: number; targetIdentityId?: string }

export const signedBucketAddress = async ({ folder, key, expiresIn, targetIdentityId }: Address) => {
  const { getUrl } = await loadClient()
  const options =
    folder === 'protected'
      ? { accessLevel: folder, expiresIn, targetIdentityId }
      : { accessLevel: accessLevels[folder], expiresIn }
  return (await getUrl({ key, options })).url.toString()
}
