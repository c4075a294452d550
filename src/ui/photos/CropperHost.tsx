import { lazy, Suspense, useSyncExternalStore } from 'react'

import { runningCrop, subscribeToCrop } from './cropPhoto'

// Few people crop a photo in a visit.
const PhotoCropper = lazy(async () => ({ default: (await import('./PhotoCropper')).PhotoCropper }))

/** Shows the cropper whenever `cropPhoto` asks for it. Stands once in the app, beside its screens. */
export const CropperHost = () => {
  const crop = useSyncExternalStore(subscribeToCrop, runningCrop, runningCrop)
  return crop ? (
    <Suspense fallback={null}>
      <PhotoCropper key={crop.uri} {...crop} />
    </Suspense>
  ) : null
}
