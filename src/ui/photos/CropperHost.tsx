import { useSyncExternalStore } from 'react'

import { runningCrop, subscribeToCrop } from './cropPhoto'
import { PhotoCropper } from './PhotoCropper'

/** Renders the cropper for `cropPhoto`; mounted once in the app. */
export const CropperHost = () => {
  const crop = useSyncExternalStore(subscribeToCrop, runningCrop, runningCrop)
  return crop ? <PhotoCropper key={crop.uri} {...crop} /> : null
}
