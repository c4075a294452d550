import { CropCancelled, cropPhoto } from './cropPhoto'

/** Resolves with the cropped file, or undefined after a cancellation or failure. */
export const cropCover = async (uri: string) => {
  try {
    return (await cropPhoto({ uri })).uri
  } catch (error) {
    if (!(error instanceof CropCancelled)) console.warn('The cover could not be cropped:', error)
  }
}
