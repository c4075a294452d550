import { newId } from '@/platform/newId'
import { onSignOut } from '@/platform/session'
import { signedAddress } from '@/platform/signedAddress'
import { type PhotoFolder, readPicture, UploadCancelled, type UploadProgress, uploadFile } from '@/platform/upload'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'

type AccessLevel = 'guest' | 'protected' | 'private'

type UploadOptions = {
  accessLevel?: AccessLevel
  /** Receives whole percentages. */
  onProgress?: (percentage: number) => void
}

type SignedUrlOptions = {
  /** In seconds. */
  expiresIn?: number
  accessLevel?: AccessLevel
  /** Owner of a protected picture, if not the user. */
  targetIdentityId?: string
}

const folderOf = (level: AccessLevel): PhotoFolder => (level === 'guest' ? 'public' : level)

const pictureType = /^(avif|gif|heic|heif|jpe?g|png|webp)$/i

/** Aborts an upload that makes no progress. A large photo on a slow connection may take longer than the timeout. */
const watch = (upload: AbortController) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const watcher = {
    hasTimedOut: false,
    restart: () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        watcher.hasTimedOut = true
        upload.abort()
      }, REQUEST_TIMEOUT_MS)
    },
    end: () => clearTimeout(timer),
  }
  return watcher
}

export class ObjectStorageUtils {
  private static current?: AbortController

  /** Resolves with the stored path, or undefined when the upload was cancelled. */
  static async uploadFile(address: string, key: string, { accessLevel = 'guest', onProgress }: UploadOptions = {}) {
    const folder = folderOf(accessLevel)
    const upload = new AbortController()
    ObjectStorageUtils.current = upload
    const report = onProgress && ObjectStorageUtils.handleProgress(onProgress)
    const watcher = watch(upload)
    watcher.restart()
    try {
      await uploadFile({
        folder,
        key,
        uri: address,
        signal: upload.signal,
        onProgress: progress => {
          watcher.restart()
          report?.(progress)
        },
      })
      return `${folder}/${key}`
    } catch (error) {
      if (watcher.hasTimedOut) throw new Error('Upload failed.')
      if (error instanceof UploadCancelled) return undefined
      throw error
    } finally {
      watcher.end()
      if (ObjectStorageUtils.current === upload) ObjectStorageUtils.current = undefined
    }
  }

  /** Uploads under a new name in a folder. Only known picture extensions become part of it. */
  static uploadPhoto(address: string, folder: string, extension = '') {
    const ending = pictureType.test(extension) ? `.${extension.toLowerCase()}` : ''
    return ObjectStorageUtils.uploadFile(address, `${folder}/${newId()}${ending}`)
  }

  /** Returns a time-limited address, also of a picture that isn't public. */
  static async getSignedUrl(
    key: string,
    { expiresIn = 3600, accessLevel = 'guest', targetIdentityId }: SignedUrlOptions = {},
  ) {
    return { key, url: await signedAddress({ folder: folderOf(accessLevel), key, expiresIn, targetIdentityId }) }
  }

  static uriToBlob = readPicture

  /** Converts transferred bytes into whole percentages. */
  static handleProgress(onProgress: (percentage: number) => void) {
    return ({ transferredBytes, totalBytes }: UploadProgress) => {
      if (totalBytes) onProgress(Math.round((transferredBytes * 100) / totalBytes))
    }
  }

  /** Cancels the newest upload, if it is still running. */
  static cancelFileUpload() {
    ObjectStorageUtils.current?.abort()
  }
}

onSignOut(() => ObjectStorageUtils.cancelFileUpload())
