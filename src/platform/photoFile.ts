import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

import type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

export type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

const QUALITY = 0.92
/** Keeps photos of 12 megapixels whole; decoding one of 50 can exhaust the phone's memory. */
const LARGEST = { maxWidth: 4096, maxHeight: 4096 }

/** Opens a photo of the library, a file or a web address. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  // Cameras store rotation as metadata; this copy is rotated, so that crop coordinates match what is shown.
  const image = await ImageManipulator.manipulate(address, LARGEST).renderAsync()
  const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 })
  return { uri, width, height }
}

/** Writes the cropped part to a new file, scaled down to `width` pixels. */
export const cutPhoto = async ({ uri }: OpenPhoto, cut: Cut, width: number): Promise<CutPhoto> => {
  const part = ImageManipulator.manipulate(uri).crop(cut)
  const image = await (cut.width > width ? part.resize({ width }) : part).renderAsync()
  return { uri: (await image.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY })).uri, extension: 'jpg' }
}
