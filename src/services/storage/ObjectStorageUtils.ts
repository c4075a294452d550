import { newId } from '@/platform/newId'
import { onSignOut } from '@/platform/session'
import { signedAddress } from '@/platform/signedAddress'
import { type PhotoFolder, readPicture, UploadCancelled, type UploadProgress, uploadFile } from '@/platform/upload'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'

type AccessLevel = 'guest' | 'protected' | 'private'

type UploadOptions = {
  accessLevel?: AccessLevel
  /** Hears whole percentages. */
  onProgress?: (percentage: number) => void
}

type SignedUrlOptions = {
  /** In seconds. */
  expiresIn?: number
  accessLevel?: AccessLevel
  /** Whose protected picture it is, if not one's own. */
  targetIdentityId?: string
}

const folderOf = (level: AccessLevel): PhotoFolder => (level === 'guest' ? 'public' : level)

const pictureType = /^(avif|gif|heic|heif|jpe?g|png|webp)$/i

/** Breaks an upload off once it stands still. A large photo may take its time on a slow line, as long as it moves. */
const watch = (upload: AbortController) => {
  let patience: ReturnType<typeof setTimeout> | undefined
  const watcher = {
    hasBrokenOff: false,
    /** Something moves: the wait begins anew. */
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

  /** Gives the path under which the picture is stored, or nothing when the upload was cancelled. */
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
        // Only the answer may be lost. Under the same name the picture takes its own place.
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

  /** The same under a new name in a folder. Only the extension of a picture becomes part of it. */
  static uploadPhoto(address: string, folder: string, extension = '') {
    const ending = pictureType.test(extension) ? `.${extension.toLowerCase()}` : ''
    return ObjectStorageUtils.uploadFile(address, `${folder}/${newId()}${ending}`)
  }

  /** An address that shows a picture for a while, even one that isn't for everybody. */
  static async getSignedUrl(
    key: string,
    { expiresIn = 3600, accessLevel = 'guest', targetIdentityId }: SignedUrlOptions = {},
  ) {
    return { key, url: await signedAddress({ folder: folderOf(accessLevel), key, expiresIn, targetIdentityId }) }
  }

  static uriToBlob = readPicture

  /** Turns reports of bytes into whole percentages. */
  static handleProgress(onProgress: (percentage: number) => void) {
    return ({ transferredBytes, totalBytes }: UploadProgress) => {
      if (totalBytes) onProgress(Math.round((transferredBytes * 100) / totalBytes))
    }
  }

  /** Cancels the newest upload, if it still runs. */
  static cancelFileUpload() {
    ObjectStorageUtils.current?.abort()
  }
}

onSignOut(() => ObjectStorageUtils.cancelFileUpload())
