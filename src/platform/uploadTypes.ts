export interface UploadProgress {
  transferredBytes: number
  /** Absent or 0 while unknown. */
  totalBytes?: number
}

/** Public pictures can be read by everyone, the others by signed address only. */
export type PhotoFolder = 'public' | 'protected' | 'private'

export interface Upload {
  folder: PhotoFolder
  /** Name in the object store, such as "trips/<uuid>.jpg". */
  key: string
  /** Address of a picture on this device; in the browser also "blob:" and "data:" addresses. */
  uri: string
  onProgress?: (progress: UploadProgress) => void
  signal?: AbortSignal
}

export const unreadable = (cause?: unknown) => new Error('uriToBlob failed', { cause })

/** Distinguishes a cancelled upload from a failed one. */
export class UploadCancelled extends Error {
  constructor() {
    super('The upload was cancelled.')
    this.name = 'AbortError'
  }
}
