import { useSyncExternalStore } from 'react'

import { runningCrop, subscribeToCrop } from './cropPhoto'
import { PhotoCropper } from './PhotoCropper'

/** Shows the cropper whenever `cropPhoto` asks for it. Stands once in the app, beside its screens. */
export const CropperHost = () => {
  const crop = useSyncExternalStore(subscribeToCrop, runningCrop, runningCrop)
  return crop ? <PhotoCropper key={crop.uri} {...crop} /> : null
}
