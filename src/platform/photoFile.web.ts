import type { Cut, CutPhoto, OpenPhoto } from './photoTypes'
import { pictureAddress } from './pictureAddress'

export type { Cut, CutPhoto, OpenPhoto } from './photoTypes'

const QUALITY = 0.92

const load = async (uri: string) => {
  const image = new Image()
  image.src = uri
  await image.decode()
  return image
}

// The browser may hold a copy of the picture that it got for showing only, and that no canvas may read.
const download = async (address: string) => {
  const response = await fetch(address, { cache: 'reload' })
  if (!response.ok) throw new Error("The picture couldn't be read.")
  return pictureAddress(await response.blob())
}

/** Reads a photo from a file that was chosen or a web address. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  const uri = /^https?:/i.test(address) ? await download(address) : address
  const { naturalWidth, naturalHeight } = await load(uri)
  return { uri, width: naturalWidth, height: naturalHeight }
}

/** Writes a part of an open photo to a new file, at most `width` pixels wide. */
export const cutPhoto = async ({ uri }: OpenPhoto, cut: Cut, width: number): Promise<CutPhoto> => {
  const image = await load(uri)
  const canvas = document.createElement('canvas')
  canvas.width = Math.min(cut.width, Math.round(width))
  canvas.height = Math.round((canvas.width * cut.height) / cut.width)
  const paper = canvas.getContext('2d')
  if (!paper) throw new Error("The picture couldn't be cropped.")
  // What is transparent would turn black.
  paper.fillStyle = 'white'
  paper.fillRect(0, 0, canvas.width, canvas.height)
  paper.imageSmoothingQuality = 'high'
  paper.drawImage(image, cut.originX, cut.originY, cut.width, cut.height, 0, 0, canvas.width, canvas.height)
  const file = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', QUALITY))
  if (!file) throw new Error("The picture couldn't be cropped.")
  return { uri: pictureAddress(file), extension: 'jpg' }
}
