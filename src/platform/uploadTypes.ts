export interface UploadProgress {
  transferredBytes: number
  /** Absent or 0 while nobody knows. */
  totalBytes?: number
}

/** Who may see a picture: everybody, or whoever gets a signed address from signed-in people or from its owner. */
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

/** The picture isn't there, or nobody may read it. */
export const unreadable = (cause?: unknown) => new Error('uriToBlob failed', { cause })

/** The upload was called off. Any other rejection is a failure. */
export class UploadCancelled extends Error {
  constructor() {
    super('The upload was cancelled.')
    this.name = 'AbortError'
  }
}
