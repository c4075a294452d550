import type * as UploadTypes from '@/platform/uploadTypes'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'

import { ObjectStorageUtils } from './ObjectStorageUtils'

let mockRunning: UploadTypes.Upload
jest.mock('@/platform/upload', () => {
  const { UploadCancelled } = jest.requireActual<typeof UploadTypes>('@/platform/uploadTypes')
  const uploadFile = (upload: UploadTypes.Upload) => {
    mockRunning = upload
    return new Promise((_, reject) => upload.signal?.addEventListener('abort', () => reject(new UploadCancelled())))
  }
  return { UploadCancelled, uploadFile }
})

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('an upload fails once it stands still, not because it is slow', async () => {
  const outcome = ObjectStorageUtils.uploadFile('file:///photo.jpg', 'trips/photo').catch(
    (error: Error) => error.message,
  )
  for (const transferredBytes of [10, 20, 30]) {
    await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS - 1)
    mockRunning.onProgress?.({ transferredBytes, totalBytes: 40 })
  }
  expect(mockRunning.signal?.aborted).toBe(false)
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS)
  expect(await outcome).toBe('Upload failed.')
})

test('a cancelled upload is no failure', async () => {
  const outcome = ObjectStorageUtils.uploadFile('file:///photo.jpg', 'trips/photo')
  ObjectStorageUtils.cancelFileUpload()
  expect(await outcome).toBeUndefined()
})
