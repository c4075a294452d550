import { newId } from '@/platform/newId'
import { onSignOut } from '@/platform/session'
import { signedAddress } from '@/platform/signedAddress'
import { type PhotoFolder, readPicture, UploadCancelled, type UploadProgress, uploadFile } from '@/platform/upload'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'

type AccessLevel = 'guest' | 'protected' | 'private'

type UploadOptions = {
  accessLevel?: AccessLevel
  /** Called with whole percentages. */
  onProgress?: (percentage: number) => void
}

type SignedUrlOptions = {
  /** In seconds. */
  expiresIn?: number
  accessLevel?: AccessLevel
  /** Owner of a protected picture; defaults to the user. */
  targetIdentityId?: string
}

const folderOf = (level: AccessLevel): PhotoFolder => (level === 'guest' ? 'public' : level)

const pictureType = /^(avif|gif|heic|heif|jpe?g|png|webp)$/i

/** Aborts a stalled upload. Slow ones continue as long as they make progress. */
const watch = (upload: AbortController) => {
  let patience: ReturnType<typeof setTimeout> | undefined
  const watcher = {
    hasBrokenOff: false,
    /** Restarts the timeout. */
    goOn: () => {
      clearTimeout(patience)
      patience = setTimeout(() => {
        watcher.hasBrokenOff = true
        upload.abort()
      }, REQUEST_TIMEOUT_MS)
    },
    end: () => clearTimeout(patience),
  }
  return watcher
}

export class ObjectStorageUtils {
  private static current?: AbortController

  /** Resolves with the stored path, or undefined if the upload was cancelled. */
  static async uploadFile(address: string, key: string, { accessLevel = 'guest', onProgress }: UploadOptions = {}) {
    const folder = folderOf(accessLevel)
    const upload = new AbortController()
    ObjectStorageUtils.current = upload
    const report = onProgress && ObjectStorageUtils.handleProgress(onProgress)
    const watcher = watch(upload)
    const send = () => {
      watcher.goOn()
      return uploadFile({
        folder,
        key,
        uri: address,
        signal: upload.signal,
        onProgress: progress => {
          watcher.goOn()
          report?.(progress)
        },
      })
    }
    try {
      await send().catch(error => {
        if (error instanceof UploadCancelled) throw error
        // Only the response may be lost; a retry under the same key replaces the same file.
        return send()
      })
      return `${folder}/${key}`
    } catch (error) {
      if (watcher.hasBrokenOff) throw new Error('Upload failed.')
      if (error instanceof UploadCancelled) return undefined
      throw error
    } finally {
      watcher.end()
      if (ObjectStorageUtils.current === upload) ObjectStorageUtils.current = undefined
    }
  }

  /** Uploads under a new UUID in a folder, with the file's extension. */
  static uploadPhoto(address: string, folder: string, extension = '') {
    const ending = pictureType.test(extension) ? `.${extension.toLowerCase()}` : ''
    return ObjectStorageUtils.uploadFile(address, `${folder}/${newId()}${ending}`)
  }

  /** A signed URL, which also opens private pictures for a while. */
  static async getSignedUrl(
    key: string,
    { expiresIn = 3600, accessLevel = 'guest', targetIdentityId }: SignedUrlOptions = {},
  ) {
    return { key, url: await signedAddress({ folder: folderOf(accessLevel), key, expiresIn, targetIdentityId }) }
  }

  static uriToBlob = readPicture

  /** Converts progress in bytes to whole percentages. */
  static handleProgress(onProgress: (percentage: number) => void) {
    return ({ transferredBytes, totalBytes }: UploadProgress) => {
      if (totalBytes) onProgress(Math.round((transferredBytes * 100) / totalBytes))
    }
  }

  static cancelFileUpload() {
    ObjectStorageUtils.current?.abort()
  }
}

onSignOut(() => ObjectStorageUtils.cancelFileUpload())
