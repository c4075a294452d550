import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

import type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

export type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

const QUALITY = 0.92

/** Reads a photo from the library, a file or a web address. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  // Cameras store photos lying on their side; this copy stands upright, so that a part of it is found where it shows.
  const image = await ImageManipulator.manipulate(address).renderAsync()
  const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 })
  return { uri, width, height }
}

/** Writes a part of an open photo to a new file, at most `width` pixels wide. */
export const cutPhoto = async ({ uri }: OpenPhoto, cut: Cut, width: number): Promise<CutPhoto> => {
  const part = ImageManipulator.manipulate(uri).crop(cut)
  const image = await (cut.width > width ? part.resize({ width }) : part).renderAsync()
  return { uri: (await image.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY })).uri, extension: 'jpg' }
}
