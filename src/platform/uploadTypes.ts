export interface Upload {
  /** Name in the object store, such as "trips/<uuid>.jpg". */
  key: string
  /** Address of a picture on this device; in the browser also "blob:" and "data:" addresses. */
  uri: string
  /** Hears the share that has been sent, from 0 to 1. */
  onProgress?: (share: number) => void
  signal?: AbortSignal
}

/** The upload was called off. Any other rejection is a failure. */
export class UploadCancelled extends Error {
  constructor() {
    super('The upload was cancelled.')
    this.name = 'AbortError'
  }
}
