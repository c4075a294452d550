import { uploadFile, UploadCancelled } from '@/platform/upload'

type UploadOptions = {
  /** Hears whole percentages. */
  onProgress?: (percentage: number) => void
}

/** Puts pictures into the object store. */
export class ObjectStorageUtils {
  private static current?: AbortController

  /** Gives the path under which the picture is stored, or nothing when the upload was cancelled. */
  static async uploadFile(address: string, key: string, { onProgress }: UploadOptions = {}) {
    const upload = new AbortController()
    ObjectStorageUtils.current = upload
    try {
      await uploadFile({
        key,
        uri: address,
        signal: upload.signal,
        onProgress: onProgress && (share => onProgress(Math.round(share * 100))),
      })
      return `public/${key}`
    } catch (error) {
      if (error instanceof UploadCancelled) return undefined
      throw error
    } finally {
      if (ObjectStorageUtils.current === upload) ObjectStorageUtils.current = undefined
    }
  }

  /** Cancels the newest upload, if it still runs. */
  static cancelFileUpload() {
    ObjectStorageUtils.current?.abort()
  }
}
