import { pictureAddress } from './browser/pictureAddress'
import type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

export type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

const QUALITY = 0.92

const load = async (uri: string) => {
  const image = new Image()
  image.src = uri
  await image.decode()
  return image
}

// The cached copy of a displayed picture may lack the CORS headers that a canvas needs.
const download = async (address: string) => {
  const response = await fetch(address, { cache: 'reload' })
  if (!response.ok) throw new Error("The picture couldn't be read.")
  return pictureAddress(await response.blob())
}

/** Opens a chosen file or a web address. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  const uri = /^https?:/i.test(address) ? await download(address) : address
  const { naturalWidth, naturalHeight } = await load(uri)
  return { uri, width: naturalWidth, height: naturalHeight }
}

/** Writes the cropped part to a new file, scaled down to `width` pixels. */
export const cutPhoto = async ({ uri }: OpenPhoto, cut: Cut, width: number): Promise<CutPhoto> => {
  const image = await load(uri)
  const canvas = document.createElement('canvas')
  canvas.width = Math.min(cut.width, Math.round(width))
  canvas.height = Math.round((canvas.width * cut.height) / cut.width)
  const paper = canvas.getContext('2d')
  if (!paper) throw new Error("The picture couldn't be cropped.")
  // JPEG has no transparency; without a background it would turn black.
  paper.fillStyle = 'white'
  paper.fillRect(0, 0, canvas.width, canvas.height)
  paper.imageSmoothingQuality = 'high'
  paper.drawImage(image, cut.originX, cut.originY, cut.width, cut.height, 0, 0, canvas.width, canvas.height)
  const file = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', QUALITY))
  if (!file) throw new Error("The picture couldn't be cropped.")
  return { uri: pictureAddress(file), extension: 'jpg' }
}
