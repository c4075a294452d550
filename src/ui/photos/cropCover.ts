import { CropCancelled, cropPhoto } from './cropPhoto'

/** Lets people choose a part of a photo for a cover. Nothing when they leave it or the photo can't be opened. */
export const cropCover = async (uri: string) => {
  try {
    return (await cropPhoto({ uri })).uri
  } catch (error) {
    if (!(error instanceof CropCancelled)) console.warn('The cover could not be cropped:', error)
  }
}
